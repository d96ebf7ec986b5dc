namespace EmberWilds;

/// <summary>An ore vein in the guild's mine.</summary>
public class V_Guild_Kuang : SearchZone
{
    private const int LastLevelWithHint = 54,
        RichVein = 6;
    private const float UsualSeconds = 4;

    /// <summary>How much ore the guild gets from the vein.</summary>
    public int kuang_count;

    public static float MiningSeconds(float speedBonus) => Math.Clamp(UsualSeconds * (1 - speedBonus), 1, 10);

    /// <summary>Seconds that a bonus saves; below 0 when statuses make the work slower.</summary>
    public static float SavedSeconds(float speedBonus) => UsualSeconds * speedBonus;

    public IEnumerable<string> Finds =>
        kuang_count == RichVein ? [ItemKey.Gravel, ItemKey.OldRadio] : [ItemKey.Gravel];

    public void waKuangNow()
    {
        Registry.IsSearchPressed = false;
        var hero = Registry.Hero.Movement;
        hero.TurnTo(Object.Child("blood")); // the vein's middle
        hero.playWaKuangAnim();
        Registry.MiningSecondsLeft = MiningSeconds(Registry.Player.curGuildMine_waKuangSpeed_Rate);
        Registry.GuildVein = this;
    }

    public void waKuangEnd() => IgnoreSearchKey();

    protected override void Use() => waKuangNow();

    protected override void Enter()
    {
        isInSearchArea = true;
        ListenForSearchKey();
        Registry.Hud.showBtnSearch();
        if (Registry.Player.curLevel <= LastLevelWithHint && Registry.MiningHintsLeft-- > 0)
            Registry.Hud.showAlertTxt(
                LangUtil.getStr("按[02D014][key=e][-]进行挖矿，移动或战斗会打断挖矿"),
                seconds: 6
            );
    }

    protected override void Leave() => Registry.Hud.hideBtnSearch();
}
