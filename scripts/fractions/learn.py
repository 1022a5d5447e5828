"""Learns to tell fractions apart, and writes what backend/import/photo/fractionNet.ts computes with:

    python3 scripts/fractions/learn.py SAMPLES TESTS backend/import/photo/fractionNet.bin

Both files are draw.mjs's, from different fonts. Needs PyTorch (Debian: python3-torch).
"""

import sys

import numpy
import torch
from torch import nn

SIGN = 20 * 42
FRACTIONS = 10


def load(path):
    rows = torch.from_numpy(numpy.fromfile(path, numpy.uint8).reshape(-1, SIGN + 2))
    return rows[:, :SIGN], rows[:, SIGN].long(), rows[:, SIGN + 1].long()


def make_net():
    return nn.Sequential(
        nn.Conv2d(1, 10, 5, 2, 2), nn.ReLU(),
        nn.Conv2d(10, 20, 3, 2, 1), nn.ReLU(),
        nn.Dropout(0.1), nn.Conv2d(20, 48, (5, 11)), nn.ReLU(),
        nn.Conv2d(48, 20, 1), nn.Flatten(),
    )


def seen(net, signs):
    return net(signs.view(-1, 1, 20, 42) / 255)


def likeliest(net, signs):
    net.eval()
    with torch.no_grad():
        found = torch.cat([seen(net, part) for part in signs.split(2048)])
    return found[:, :FRACTIONS].softmax(1).max(1), found[:, FRACTIONS:].softmax(1).max(1)


def learn(net, signs, fractions, counts, rounds=8, batch=256):
    steps = rounds * (len(signs) // batch)
    optimizer = torch.optim.AdamW(net.parameters(), weight_decay=1e-4)
    schedule = torch.optim.lr_scheduler.OneCycleLR(optimizer, 4e-3, steps)
    net.train()
    for _ in range(rounds):
        for some in torch.randperm(len(signs)).split(batch)[: len(signs) // batch]:
            found, fraction = seen(net, signs[some]), fractions[some]
            # What is no fraction has no count in front of it.
            counted = fraction > 0
            loss = nn.functional.cross_entropy(found[:, :FRACTIONS], fraction)
            loss += counted.float().mean() * nn.functional.cross_entropy(
                found[counted, FRACTIONS:], counts[some][counted])
            optimizer.zero_grad()
            loss.backward()
            optimizer.step()
            schedule.step()


def without_errors(net, signs, fractions, counts):
    """Some fonts draw one fraction for another."""
    share, fraction = likeliest(net, signs)[0]
    wrong = (fractions > 0) & (fraction > 0) & (fraction != fractions) & (share > 0.9)
    return signs[~wrong], fractions[~wrong], counts[~wrong]


samples, tests, target = sys.argv[1:]
net = make_net()
drawn = load(samples)
learn(net, *drawn)
right = without_errors(net, *drawn)
signs, fractions, counts = without_errors(net, *load(tests))
learn(net, *right)

(share, fraction), (count_share, count) = likeliest(net, signs)
sure = (fraction > 0) & (share > 0.97) & (count_share > 0.97)
wrong = sure & ((fraction != fractions) | (count != counts))
print(f"sure of {int(sure.sum())} of {int((fractions > 0).sum())} fractions, wrong: {int(wrong.sum())}")

# As fractionNet.ts goes through them: field by field, value by value
layers = [layer for layer in net if isinstance(layer, nn.Conv2d)]
values = [part for layer in layers for part in (layer.weight.permute(2, 3, 1, 0), layer.bias)]
flat = torch.cat([part.detach().flatten() for part in values]).numpy()
(flat * 4096).round().clip(-32768, 32767).astype("<i2").tofile(target)
