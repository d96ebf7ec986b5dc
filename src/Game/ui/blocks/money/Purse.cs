/*
 * Reads what the player holds from the bag and turns it into label texts, tints and picture names.
 * The methods that read holdings need a player in Registry. Show writes a label once, while
 * ShowNamed keeps it current through HeldCount.
 */
namespace EmberWilds;

public static class Purse
{
    public const string EnoughColour = "[8DF06A]";

    public const string NotEnoughColour = "[FF6A62]";

    private static readonly Colour TooDear = Colour.Parse("FF6A62");

    public static int Held(int currency) => Registry.Player.Bag.Held(currency);

    public static int Held([ItemKey] string key) => Registry.Player.Bag.getItemCount(key);

    public static int HeldOutsideSockets([ItemKey] string key) =>
        Registry.Player.Bag.getItem(key)?.CountOutsideSockets ?? 0;

    public static void Show(Label label, int currency) => label.Text = $"{Held(currency)}";

    public static void Show(Label label, [ItemKey] string key) => label.Text = $"{Held(key)}";

    /// <summary>
    /// Reuses a HeldCount already on the label, so a second call switches the currency instead of
    /// adding a rival component.
    /// </summary>
    public static void ShowNamed(Label label, int currency) =>
        (label.Object.Find<HeldCount>() ?? label.Object.Add<HeldCount>()).Follow(currency);

    public static string NameOf(int currency) => LangUtil.getStr(currency == Currency.Gold ? "金币" : "硬币");

    /// <summary>
    /// With 3 held and an amount of 5 this gives "[FF6A62]5[-]"; with 5 held, plain "5".
    /// </summary>
    public static string PriceIn([ItemKey] string key, int amount) =>
        Held(key) >= amount ? $"{amount}" : $"{NotEnoughColour}{amount}[-]";

    public static void TintPrice(Label label, int price, int held) =>
        label.Tint = held >= price ? Colour.White : TooDear;

    [PictureName]
    public static string Icon([CheckedWith("1..3")] int currency) => $"Res_Texture/ui/currency_{currency}";
}
