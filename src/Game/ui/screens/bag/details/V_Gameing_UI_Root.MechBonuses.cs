/*
 * Opens and closes two windows about the mech: one lists the sets that depend on the rarity of its
 * parts, the other the bonuses for their lowest level. Each opener closes the socket lists, opens
 * its door, fills its rows from the mech's present state and draws the worn parts. Rows are
 * cleared only when the door reports that it closed.
 */
namespace EmberWilds;

// Two lists of the mech's bonuses: one for the rarity of its parts, and one for their levels
public partial class V_Gameing_UI_Root
{
    public SceneObject JiJia_Epic_Main,
        JiJia_Epic_open_btn,
        JiJia_Epic_close_btn,
        JiJia_Enhance_Epic_Main,
        JiJia_Enhance_Epic_close_btn,
        jiJiaEpicPb,
        mechLevelPb,
        mechNextBonus;
    public Grid UI_JiJia_Epic_Grid,
        UI_JiJia_Enhance_Epic_Grid;
    public List<MechSetCard> JiJiaEpicTxtList = [];
    public List<MechBonusCard> JiJiaEnhanceEpicTxtList = [];

    [Count(MechParts)]
    public WornSlot[] mechSetParts,
        mechLevelParts;
    public Label mechLowestLevel,
        mechNextGain,
        mechNextNeed;

    /// <summary>
    /// Built on first use and then kept, so that later fills and clears work on the same rows.
    /// </summary>
    private RowList<MechSetCard> MechSetRows =>
        field ??= new(jiJiaEpicPb, UI_JiJia_Epic_Grid, JiJiaEpicTxtList);
    private RowList<MechBonusCard> MechLevelRows =>
        field ??= new(mechLevelPb, UI_JiJia_Enhance_Epic_Grid, JiJiaEnhanceEpicTxtList);
    private WindowDoor MechSetDoor => new(JiJia_Epic_Main, closeJiJiaEpic, Door.ClosesOnBackKey);
    private WindowDoor MechLevelDoor =>
        new(JiJia_Enhance_Epic_Main, closeJiJiaEnhanceEpic, Door.ClosesOnBackKey);

    public void openJiJiaEpic(SceneObject? btn)
    {
        CloseSocketLists();
        // The door's answer is not checked, so the rows are filled on every call.
        MechSetDoor.Open();
        MechSetRows.Fill(MechSet.Of(Registry.Player.Mech), (card, set) => card.Show(set));
        ShowMechParts(mechSetParts, withLevels: false);
    }

    public void closeJiJiaEpic(SceneObject? btn = null)
    {
        if (MechSetDoor.Close(btn))
            MechSetRows.Clear();
    }

    public void openJiJiaEnhanceEpic(SceneObject? btn)
    {
        CloseSocketLists();
        MechLevelDoor.Open();
        int lowest = Registry.Player.Mech.getCurEqJiJiaMinLevel();
        // OfLevels makes its bonuses lazily. Copying them into an array means that the count, the
        // rows and the texts below don't each look up the data again.
        MechBonus[] bonuses = [.. MechBonus.OfLevels(lowest)];
        // Levels rise with the index and are all compared with the same lowest level, so the
        // active bonuses come first and their count is the index of the next one. If bonuses came
        // every 10 levels, a lowest level of 25 would make two active, and index 2, for level 30,
        // would be next.
        int next = bonuses.Count(bonus => bonus.IsActive);
        MechLevelRows.Fill(
            bonuses.Index(),
            (card, bonus) => card.Show(bonus.Item, isNext: bonus.Index == next)
        );
        // When all bonuses are active, the index equals the length. No card is then marked as
        // next, and the panel is hidden without reading past the end.
        mechNextBonus.Active = next < bonuses.Length;
        if (mechNextBonus.Active)
            (mechNextGain.Text, mechNextNeed.Text) = (bonuses[next].Gain, bonuses[next].Condition);
        mechLowestLevel.Text = ItemSlot.Level(lowest);
        ShowMechParts(mechLevelParts, withLevels: true);
    }

    public void closeJiJiaEnhanceEpic(SceneObject? btn = null)
    {
        if (MechLevelDoor.Close(btn))
            MechLevelRows.Clear();
    }

    private void WireMechBonuses()
    {
        JiJia_Epic_open_btn.OnClick(openJiJiaEpic);
        JiJia_Epic_close_btn.OnClick(closeJiJiaEpic);
        JiJia_Enhance_Epic_open_btn.OnClick(openJiJiaEnhanceEpic);
        JiJia_Enhance_Epic_close_btn.OnClick(closeJiJiaEnhanceEpic);
    }
}
