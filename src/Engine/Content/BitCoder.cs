using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Writes or reads single bits. Packing and unpacking run the same code.</summary>
internal interface IBitCoder
{
    /// <summary>The chance of a bit that was never coded before.</summary>
    const ushort EvenChance = Certain / 2 << 4;

    /// <summary>Chances are shares of this number, and never reach it.</summary>
    const int Certain = 1 << 12;

    /// <summary>When the range gets smaller than this, its top byte is empty, and the next byte is written or read.</summary>
    const uint LeastRange = 1 << 24;

    /// <summary>
    /// How fast a chance learns. The last hex digit is for its first bit, the digit before that for the second, and so
    /// on. The digit 1 moves the chance half of the way to the new bit, 2 a quarter, 3 an eighth.
    /// </summary>
    private const ulong Steps = 0x5555_5444_4433_3221;

    static uint ShareOf(uint chance) => chance >> 4;

    static ushort Learn(uint chance, bool bit)
    {
        uint seen = chance & 15,
            share = ShareOf(chance);
        int step = (int)(Steps >> (int)(4 * seen)) & 15;
        share = bit ? share + (Certain - share >> step) : share - (share >> step);
        return (ushort)(share << 4 | Math.Min(seen + 1, 15));
    }

    /// <param name="bit">The bit to write; a reader ignores it.</param>
    bool Code(ref ushort chance, bool bit);
}

/// <summary>Packs bits into bytes by arithmetic coding.</summary>
internal struct BitWriter() : IBitCoder
{
    private byte[] _bytes = new byte[1 << 12];
    private int _length;
    private ulong _low;
    private uint _range = uint.MaxValue;

    /// <summary>The last byte, and how many bytes of value 255 follow it. These bytes are written later.</summary>
    private int _held = -1,
        _full;

    public bool Code(ref ushort chance, bool bit)
    {
        uint bound = _range / IBitCoder.Certain * IBitCoder.ShareOf(chance);
        if (bit)
            _range = bound;
        else
        {
            _low += bound;
            _range -= bound;
        }
        chance = IBitCoder.Learn(chance, bit);
        if (_range < IBitCoder.LeastRange)
        {
            _range <<= 8;
            ShiftOut();
        }
        return bit;
    }

    public byte[] End()
    {
        for (int i = 0; i < 1 + sizeof(uint); i++)
            ShiftOut();
        return _bytes[.._length];
    }

    private void ShiftOut()
    {
        int carry = (int)(_low >> 32);
        if (carry == 0 && _low >= 0xFF000000)
            _full++;
        else
        {
            if (_held >= 0)
                Write(_held + carry);
            for (; _full > 0; _full--)
                Write(0xFF + carry);
            _held = (int)(_low >> 24 & 0xFF);
        }
        _low = (uint)_low << 8;
    }

    private void Write(int value)
    {
        if (_length == _bytes.Length)
            Array.Resize(ref _bytes, 2 * _length);
        _bytes[_length++] = (byte)value;
    }
}

/// <summary>Reads what a <see cref="BitWriter"/> has written. Beyond the end it reads zeros.</summary>
internal struct BitReader : IBitCoder
{
    private readonly byte[] _bytes;
    private readonly int _end;
    private int _at;
    private uint _range = uint.MaxValue,
        _code;

    public BitReader(byte[] bytes, int start, int end)
    {
        (_bytes, _at, _end) = (bytes, start, Math.Min(end, bytes.Length));
        for (int i = 0; i < sizeof(uint); i++)
            _code = _code << 8 | Next();
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool Code(ref ushort chance, bool bit)
    {
        uint before = chance,
            bound = _range / IBitCoder.Certain * IBitCoder.ShareOf(before);
        bool isSet = _code < bound;
        if (isSet)
        {
            _range = bound;
            chance = IBitCoder.Learn(before, bit: true);
        }
        else
        {
            _code -= bound;
            _range -= bound;
            chance = IBitCoder.Learn(before, bit: false);
        }
        if (_range < IBitCoder.LeastRange)
        {
            _range <<= 8;
            _code = _code << 8 | Next();
        }
        return isSet;
    }

    private uint Next() => _at < _end ? _bytes[_at++] : 0u;
}
