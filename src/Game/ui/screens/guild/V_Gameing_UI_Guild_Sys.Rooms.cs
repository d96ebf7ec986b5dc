/*
 * Leads from the guild's house to its separate windows: each open method only passes the button on
 * to the component that owns the window. Two helpers stand before a payment or an entry, one
 * showing a price with its question, the other checking the player's level.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    private static void AskToPay(Price price, string question, Action pay) =>
        V_Gameing_Message.Show(
            LangUtil.getStr(question, $"{price.Amount}"),
            pay,
            thing: new(price.Kind == Currency.Gold ? ItemKey.Gold : ItemKey.Coins, price.Amount)
        );

    /// <summary>
    /// Tells the player itself when it returns false, so a caller only has to stop. The demanded
    /// level is enough: with 25 demanded, 25 passes and 24 gets the toast.
    /// </summary>
    private static bool DemandLevel(int level, string refusal)
    {
        if (PlayerLevel >= level)
            return true;
        Announce.Toast(LangUtil.getStr(refusal, $"{level}"), seconds: 1);
        return false;
    }

    public void openGuildRecycling(SceneObject? btn = null) => RecyclingWindow.openWindows(btn);

    public void openGuildChapter(SceneObject? btn = null) => ChapterWindow.openGuildChapter(btn);

    public void openGuildShop(SceneObject? btn) => ShopWindow.openGuildShop(btn);

    public void openGuildSkill(SceneObject? btn) => SkillWindow.openSkillPanel(btn);

    public void openGuildMineFight(SceneObject? btn) => VeinWindow.openGuildmineFight(btn);

    public void openGuildOperate(SceneObject? btn = null) => GuildBossWindow.OpenBossList(looksForBoss: false);
}
