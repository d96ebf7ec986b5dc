/*
 * Saves the growth funds, one record per fund. The numbered methods are thin names over LoadFund
 * and SaveFund, which find the record through FundKey. Funds count from 1 here, but their list in
 * Registry.Account counts from 0.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>
    /// A fund without a record starts from the text that GrowthFund.Fresh makes for its number.
    /// </summary>
    private static string LoadFund(int number) => Saved(FundKey(number), GrowthFund.Fresh(number));

    /// <summary>
    /// SaveFund(1) writes growthFunds[0]. The list must be filled before this is called, and a
    /// number below 1 or past its end throws.
    /// </summary>
    public static void SaveFund(int number) =>
        Save(FundKey(number), Registry.Account.growthFunds[number - 1].Written());

    /// <summary>
    /// Fund 1 has no suffix: 1 gives "Ji_Jin_About", 2 gives "Ji_Jin_About_2". Adding a suffix to
    /// the first would leave its saved record unread.
    /// </summary>
    private static string FundKey(int number) => number == 1 ? "Ji_Jin_About" : $"Ji_Jin_About_{number}";

    public static string loadJiJinAbout() => LoadFund(1);

    public static string loadJiJinAbout2() => LoadFund(2);

    public static string loadJiJinAbout3() => LoadFund(3);

    public static string loadJiJinAbout4() => LoadFund(4);

    public static string loadJiJinAbout5() => LoadFund(5);

    public static string loadJiJinAbout6() => LoadFund(6);

    public static string loadJiJinAbout7() => LoadFund(7);

    public static string loadJiJinAbout8() => LoadFund(8);

    public static string loadJiJinAbout9() => LoadFund(9);

    public static string loadJiJinAbout10() => LoadFund(10);

    public static string loadJiJinAbout11() => LoadFund(11);

    public static string loadJiJinAbout12() => LoadFund(12);

    public static string loadJiJinAbout13() => LoadFund(13);

    public static void saveJiJinAbout() => SaveFund(1);

    public static void saveJiJinAbout2() => SaveFund(2);

    public static void saveJiJinAbout3() => SaveFund(3);

    public static void saveJiJinAbout4() => SaveFund(4);

    public static void saveJiJinAbout5() => SaveFund(5);

    public static void saveJiJinAbout6() => SaveFund(6);

    public static void saveJiJinAbout7() => SaveFund(7);

    public static void saveJiJinAbout8() => SaveFund(8);

    public static void saveJiJinAbout9() => SaveFund(9);

    public static void saveJiJinAbout10() => SaveFund(10);

    public static void saveJiJinAbout11() => SaveFund(11);

    public static void saveJiJinAbout12() => SaveFund(12);

    /// <summary>
    /// Reads growthFunds[12], so it needs a list of at least thirteen funds.
    /// </summary>
    public static void saveJiJinAbout13() => SaveFund(13);
}
