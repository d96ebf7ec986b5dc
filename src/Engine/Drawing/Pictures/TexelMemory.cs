namespace Engine;

/// <summary>What the packer of pictures has learnt so far.</summary>
internal sealed class TexelMemory
{
    private const int Bits = 16;

    /// <summary>How many values each property of a texel can have.</summary>
    public const int Sures = Guess.MostSure + 1,
        Surprises = 4,
        Sizes = 7,
        SmallSizes = 4,
        Mixtures = 4,
        FollowingChannels = 3;

    /// <summary>Returns how many bits a number needs, but always less than <see cref="Sizes"/>.</summary>
    public static int SizeOf(int number) =>
        Math.Min(32 - BitOperations.LeadingZeroCount((uint)Math.Abs(number)), Sizes - 1);

    public static int SmallSizeOf(int number) => Math.Min(SizeOf(number), SmallSizes - 1);

    public struct Guess
    {
        public const int MostSure = 3;

        public uint Texel;

        /// <summary>How sure the guess is; 0 = there is no guess yet.</summary>
        public int Sure;

        /// <summary>The guessed texel, or <paramref name="other"/> while there is no guess.</summary>
        public readonly uint Or(uint other) => Sure > 0 ? Texel : other;

        public void Learn(uint texel)
        {
            if (Sure > 0 && Texel == texel)
                Sure = Math.Min(Sure + 1, MostSure);
            else if (Sure > 1)
                Sure--;
            else
                (Texel, Sure) = (texel, 1);
        }
    }

    private readonly Guess[] _afterMany = new Guess[1 << Bits],
        _afterFew = new Guess[1 << Bits];

    /// <summary>
    /// The chances of the bits that <see cref="TexelWalk"/> codes, with a list for each kind of bit.
    /// </summary>
    public readonly ushort[] Runs = new ushort[2 * TexelWalk.RunKinds],
        First = new ushort[TexelWalk.Kinds * Sures * Surprises],
        Second = new ushort[TexelWalk.Kinds * Sures],
        Left = new ushort[TexelWalk.Kinds],
        Above = new ushort[TexelWalk.Kinds],
        Leading = new ushort[Sizes * TexelNumber.Chances],
        Following = new ushort[Mixtures * FollowingChannels * SmallSizes * SmallSizes * TexelNumber.Chances];

    public void Forget()
    {
        Array.Clear(_afterMany);
        Array.Clear(_afterFew);
        foreach (
            ushort[] chances in (ReadOnlySpan<ushort[]>)[Runs, First, Second, Left, Above, Leading, Following]
        )
            Array.Fill(chances, IBitCoder.EvenChance);
    }

    /// <summary>The guess for a texel with these six neighbours.</summary>
    public ref Guess AfterMany(ulong neighbours) => ref _afterMany[PlaceOf(neighbours)];

    /// <summary>The guess for a texel with these three nearest neighbours.</summary>
    public ref Guess AfterFew(ulong neighbours) => ref _afterFew[PlaceOf(neighbours)];

    private static int PlaceOf(ulong neighbours) => (int)(neighbours * TexelWalk.Scatter >> 64 - Bits);
}
