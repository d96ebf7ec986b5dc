/*
 * Turns rarities, difficulties, tiers and mech levels into colours, names and pictures for the
 * player. Tiers and levels are first mapped to a rarity, and the rarity then indexes the two
 * tables through KnownRarity, which keeps the index in range. Text colours are codes in brackets
 * that open a coloured stretch, while the Colour variants serve drawing.
 */
using System.Globalization;

namespace EmberWilds;

public static partial class Util
{
    /// <summary>
    /// Indexed by rarity, in step with ColourNames. Both tables have nine entries, so Rarity.Pink
    /// must not exceed 8.
    /// </summary>
    private static readonly string[] RarityColours =
    [
        "C8C8C8",
        "FFFFFF",
        "44FF45",
        "4767FF",
        "D644FF",
        "FFF809",
        "FF7308",
        "FF082B",
        "FF38BB",
    ];
    private static readonly string[] ColourNames =
    [
        "白色",
        "白色",
        "绿色",
        "蓝色",
        "紫色",
        "金色",
        "橙色",
        "红色",
        "超级粉色",
    ];

    private const string Fresh = "[5BC6FB]";

    private static int KnownRarity(int rarity) => rarity is >= 0 and <= Rarity.Pink ? rarity : Rarity.White;

    /// <summary>The colour code that begins a text of a rarity; "[-]" ends it.</summary>
    public static string getColorByRarity(int rarity) =>
        $"[{RarityColours[Math.Max(Rarity.White, KnownRarity(rarity))]}]";

    /// <summary>
    /// Unlike the text code, this doesn't raise a rarity below White, so 0 keeps its own grey,
    /// C8C8C8.
    /// </summary>
    public static Colour getColor32ByRarity(int rarity) => Colour.Parse(RarityColours[KnownRarity(rarity)]);

    public static string QualityName(int rarity) => getRNameByRarity(rarity);

    public static string getRNameByRarity(int rarity) => ColourName(rarity) + "品质";

    public static string ColourName(int rarity) => getRNameByRarity2(rarity);

    public static string getRNameByRarity2(int rarity) => ColourNames[KnownRarity(rarity)];

    public static string getColorStrByDifficult(int difficult) =>
        difficult switch
        {
            Difficulty.Normal => "[BBFFB6]",
            Difficulty.Hard => "[48ACFB]",
            Difficulty.Nightmare => "[CD1AFB]",
            Difficulty.Cruel => "[FFE831]",
            Difficulty.Hell => "[FF6D0F]",
            Difficulty.Merciless => "[FD8C8C]",
            Difficulty.Purgatory => "[FD4632]",
            >= Difficulty.Fading => "[FF38BB]",
            _ => "[FD0000]",
        };

    /// <summary>
    /// AsSpan(1, 6) cuts the brackets off, so "[48ACFB]" is parsed as "48ACFB". Difficulties below
    /// Normal get Normal's light green here, where the text version gives red, and Nightmare's blue
    /// is 255 instead of FB.
    /// </summary>
    public static Colour getColorByDifficult(int difficult) =>
        difficult switch
        {
            < Difficulty.Normal => Colour.FromBytes(187, 255, 182),
            Difficulty.Nightmare => Colour.FromBytes(205, 26, 255),
            _ => Colour.Parse(getColorStrByDifficult(difficult).AsSpan(1, 6)),
        };

    /// <summary>Returns the rarity of a tier: tiers 1 and 2 are green, 3 and 4 blue, and so on.</summary>
    public static int RarityOfStep(int step) => getRarityByJiJiaStep(step);

    /// <summary>
    /// Integer division pairs the tiers: 3 and 4 both give 3, and 13 gives 8. Min stops higher
    /// tiers at Pink.
    /// </summary>
    public static int getRarityByJiJiaStep(int step) =>
        step < 1 ? Rarity.White : Math.Min(Rarity.Pink, (step + 1) / 2 + 1);

    public static Colour getColorByJiJiaStep(int step) => getColor32ByRarity(RarityOfStep(step));

    public static Colour getColorByEqBreakStep(int step) => getColor32ByRarity(RarityOfStep(step));

    /// <summary>
    /// Below tier 1 the text takes the Fresh colour, while getColorByEqBreakStep gives white.
    /// </summary>
    public static string getColorByEqBreakStepForStr(int step) =>
        step < 1 ? Fresh : getColorByRarity(RarityOfStep(step));

    public static string getColorByJiJiaLevel(int level)
    {
        const int stepsToRed = 6;
        // Counts how many of the first six caps the level has reached; reaching a cap exactly is
        // enough.
        int passed = Consts.MechLevelCaps.Take(stepsToRed).Count(top => level >= top);
        if (passed == 0)
            return Fresh;
        // One cap passed gives rarity 2 and five give 6. With all six passed, the level must
        // exceed the seventh cap, not just equal it, to turn from Red to Pink.
        return getColorByRarity(
            passed < stepsToRed ? passed + 1
            : level > Consts.MechLevelCaps[stepsToRed] ? Rarity.Pink
            : Rarity.Red
        );
    }

    public static string getStarStrByLv(int level) => level == 0 ? "" : level + "星";

    /// <param name="step">The tier of the part; 0 = the tier that the part itself has.</param>
    public static string getJiJiaImgStr(CollectObj item, int step = 0)
    {
        // A tier below 1 ends up White and shows the item's plain icon; higher ones choose the
        // part's picture by rarity.
        int rarity = RarityOfStep(step != 0 ? step : item.MechPartStep),
            picture = item.Record.imgId;
        return rarity == Rarity.White ? ItemPictures.Icon(picture) : ItemPictures.MechPart(picture, rarity);
    }

    public static string getItemNameTxt(string key) => getItemNameTxt2(ClacUtil.ItemRecordToRead(key));

    public static string getItemNameTxt2(GDEItemRootData item) =>
        $"{getColorByRarity(item.rarity)}[{LangUtil.getStr(item.name)}][-]";

    /// <summary>Shortens a number for the player: 123456 becomes 12.3万.</summary>
    public static string powerToStr(int power) =>
        power < 100000
            ? power.ToString(CultureInfo.InvariantCulture)
            : ClacUtil.Rounded(power / 10000f, decimals: 1) + "万";

    /// <summary>
    /// A missing name gets a random one that isn't stored, so two calls may return different names.
    /// </summary>
    public static string checkPlayerName(string? name) =>
        PlayerName.IsMissing(name) ? LangUtil.getOneEnName(rndInt(0, LangUtil.nameArr.Length)) : name;

    public static string NameOrMadeUpOne(string? name) => checkPlayerName(name);
}
