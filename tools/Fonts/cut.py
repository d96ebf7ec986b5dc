#!/usr/bin/python3
"""Cuts Debian's fonts-noto-cjk into the game's three: Bold and Black with what the game says and a Chinese player types
every day (GB 2312, Latin, and every character in the text files that are named), and Rare with all that a name may hold
besides. Needs python3-fonttools, and fonts-noto-cjk-extra for Black. Writes into the folder where it is called, also
signs.txt, by which the server knows what the game can draw."""
import subprocess, sys, textwrap, unicodedata
from fontTools.ttLib import TTFont

SOURCE = '/usr/share/fonts/opentype/noto/NotoSansCJK-%s.ttc'
SIMPLIFIED = 2

def cut(weight, name, characters):
    with open('/tmp/characters.txt', 'w') as file:
        file.write(','.join(f'U+{c:04X}' for c in sorted(characters)))
    subprocess.run([sys.executable, '-m', 'fontTools.subset', SOURCE % weight, f'--font-number={SIMPLIFIED}',
                    '--unicodes-file=/tmp/characters.txt', f'--output-file=NotoSansSC-{name}.otf', '--no-hinting',
                    '--desubroutinize', '--layout-features=', '--drop-tables+=vhea,vmtx,VORG,BASE,GSUB,GPOS'], check=True)

usual = set(range(0x20, 0x7F)) | set(range(0xA0, 0x180)) | set(map(ord, '·–—‘’“”…‰←↑→↓×÷±≤≥∞★☆●○◆◇■□▲△▼▽♂♀♥♪✓✕①②③④⑤⑥⑦⑧⑨⑩￥％＋－／：；，。！？（）【】《》、～'))
for high in range(0xA1, 0xFE):
    for low in range(0xA1, 0xFF):
        try:
            usual.add(ord(bytes((high, low)).decode('gb2312')))
        except UnicodeDecodeError:
            pass
for path in sys.argv[1:]:
    usual.update(ord(c) for c in open(path, encoding='utf-8').read() if ord(c) >= 0x20)

for weight in ('Bold', 'Black'):
    cut(weight, weight, usual)
EVERY_SIZE_FOLLOWS_FROM = ord('一')
known = set(TTFont(SOURCE % 'Bold', fontNumber=SIMPLIFIED).getBestCmap())
cut('Bold', 'Rare', known - usual | {EVERY_SIZE_FOLLOWS_FROM})

INVISIBLE = ('Cc', 'Cf', 'Zs', 'Mn')
spans = []
for c in sorted(known):
    if c not in usual and unicodedata.category(chr(c)) in INVISIBLE:
        continue
    if spans and spans[-1][1] == c - 1:
        spans[-1][1] = c
    else:
        spans.append([c, c])
signs = ' '.join(f'{a:X}' if a == b else f'{a:X}-{b:X}' for a, b in spans)
with open('signs.txt', 'w') as file:
    file.write(textwrap.fill(signs, 120, break_on_hyphens=False) + '\n')
