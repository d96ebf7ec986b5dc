/*
 * Stores the set sale and two special sales as records whose fields are separated by '#'. The
 * special sales have the same layout but their own keys and model fields, so saving one leaves the
 * other untouched.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static string loadEqGroupSellAbout() => Saved("eq_group_sell_about", whenEmpty: "0#0#0#0#0#0");

    public static void SaveSetSale() => saveEqGroupSellAbout();

    /// <summary>
    /// The sixth field is itself a list joined with bars, which is why '#' separates the fields.
    /// Levels 10 and 20 end the record with "#10|20".
    /// </summary>
    public static void saveEqGroupSellAbout()
    {
        var a = Registry.Account;
        Save(
            "eq_group_sell_about",
            $"{a.CheapSetState}#{a.DearSetState}#{a.FirstSetOnSale}#{a.SecondSetOnSale}"
                + $"#{ClacUtil.timeToStr(a.SetSaleEnd)}#{string.Join('|', a.eqGroupSellUseLevelList)}"
        );
    }

    /// <summary>The first special sale: its kind, its state, and when it ends.</summary>
    public static string loadSpSellAbout() => Saved("sp_sell_about", whenEmpty: "0#0#0");

    public static void SaveSpecialSale() => saveSpSellAbout();

    public static void saveSpSellAbout() =>
        Save(
            "sp_sell_about",
            Sale(Registry.Account.spSellType, Registry.Account.spSellGetType, Registry.Account.spSellEndTime)
        );

    public static string loadSpSellAbout2() => Saved("sp_sell_about_2", whenEmpty: "0#0#0");

    public static void saveSpSellAbout2() =>
        Save(
            "sp_sell_about_2",
            Sale(
                Registry.Account.spSellType2,
                Registry.Account.spSellGetType2,
                Registry.Account.spSellEndTime2
            )
        );

    /// <summary>
    /// Field order must match the "0#0#0" default, where "0" stands in the place of the end time.
    /// </summary>
    private static string Sale(int kind, int state, DateTime end) =>
        $"{kind}#{state}#{ClacUtil.timeToStr(end)}";
}
