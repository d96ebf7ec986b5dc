/*
 * Guards the two ways to use up a daily try: a fight with a partner, or an immediate sweep for the
 * reward. Both clicks pass DemandTry first, and the sweep also needs enough damage reduction and
 * armour break. ShowTries applies the same conditions to the buttons, so the two must be kept in
 * step.
 */
namespace EmberWilds;

public partial class V_JiJia_Battle_UI
{
    public Button enterButton;
    public Button rushButton;

    /// <summary>How many fights the player has left today.</summary>
    public Label battle_time_txt;

    /// <summary>Lets the player choose a partner for the battle.</summary>
    public void enter_battle_btn_click(SceneObject? button)
    {
        if (DemandTry())
            Registry.Hud.WorldMap.OpenPartners(PartnerFor.MechBattle);
    }

    public void rush_btn_click(SceneObject? button = null)
    {
        if (!DemandTry())
            return;
        if (MechBattle.Chosen.SweepRefusal(Reduction, ArmourBreak) is { } refusal)
        {
            Announce.Toast(refusal);
            return;
        }
        // Reached only after each check has passed; the reward is dropped, then the try is taken
        // off and saved before the label and buttons are redrawn.
        Util.dropItem(Registry.Hero.Object, new DropSerObj("ji_jia_battle_reward_box"), goesIntoBag: true);
        Registry.Account.MechBattlesLeft--;
        SaveUtil.SaveMechBattles();
        ShowTries();
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.MechBattle);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.MechBattle);
    }

    /// <summary>
    /// Tries are checked before the chapter, so a player with none left gets only that message,
    /// even on a shut chapter.
    /// </summary>
    private bool DemandTry()
    {
        if (Registry.Account.MechBattlesLeft >= 1)
            return !RefusesShutChapter();
        Announce.Toast("次数不足，请等待明日恢复");
        return false;
    }

    private void ShowTries()
    {
        int left = Registry.Account.MechBattlesLeft;
        battle_time_txt.Text = LangUtil.getStr("今日剩余次数: {0}", $"{left}");
        enterButton.Refuses = left < 1 || !IsOpen(Registry.MechBattleChapter);
        string? mustFight = enterButton.Refuses
            ? null
            : MechBattle.Chosen.SweepRefusal(Reduction, ArmourBreak);
        // Tell stands on the left of the || so that it runs on each redraw and rush_note is
        // handled even when enterButton already refuses.
        rushButton.Refuses = KeyRefusals.Tell(mustFight, rush_note) || enterButton.Refuses;
    }
}
