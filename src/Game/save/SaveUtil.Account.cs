namespace EmberWilds;

// Records that a new level writes
public static partial class SaveUtil
{
    public static void saveOneMail(MailInfoData? mailInfoData) => NotBuilt.Yet();
    public static bool getBETATitle() => NotBuilt.Yet<bool>();
    public static void saveForstInfo() => NotBuilt.Yet();
    public static void saveAdCountAbout() => NotBuilt.Yet();
    public static void saveQuestAbout() => NotBuilt.Yet();
}
