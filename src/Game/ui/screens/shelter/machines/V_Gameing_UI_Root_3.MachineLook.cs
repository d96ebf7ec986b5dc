/*
 * Paints the machine window: ShowMachineScene sets the backdrop and the picture, ShowMachineCard
 * the texts, materials and button. Both depend on _systemOnCard and curMakeSysBase, partly through
 * MachineOnCard, so showMakeSys must set those fields first. ShowMachineAtWork switches between
 * offering a level-up and showing one that runs, and is called again when a level-up begins.
 */
using static EmberWilds.System_Name_All;

namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private static readonly Colour MachineGain = new(238 / 255f, 131 / 255f, 1);

    [Count(6)]
    public Image[] makeSysMaterialRarityArr,
        makeSysMaterialIconArr;

    [Count(6)]
    public Label[] makeSysMaterialNumArr;

    private void ShowMachineScene(System_Name_All machine)
    {
        makeSysMine.Active = machine == kuang_zuan_jing_ji;
        makeSysForest.Active = machine == fa_mu_ji;
        // No timed machine means a repair or the motorcycle, and they all share the garage.
        makeSysGarage.Active = MachineOnCard == null;
        // A motorcycle that can be raised wears the player's chosen look; the repair cards show a
        // wreck.
        if (machine == motor_level_up)
            ShelterLooks.ShowWornLook(makeSysFacility, SkinGroup.Motorcycle);
        else
            ShelterLooks.Stand(
                makeSysFacility,
                machine == motor ? ShelterLooks.MotorWreck : ShelterLooks.ScienceWreck
            );
    }

    private void ShowMachineCard(MachineCard card)
    {
        var materials = Materials.Of(card.Record);
        (makeSysNameLabel.Text, makeSysTipLabel.Text) = (card.Name, ConditionOf(card) ?? card.Tip);
        (makeSysInfoLabel.Text, makeSysCurInfoLabel.Text) = (card.NextEffect, card.PresentEffect);
        makeSysInfoLabel.Tint = card.IsRepair ? Colour.White : MachineGain;
        // Repairs and a motorcycle of level 1 have no present effect, so the whole panel around
        // the label goes, not just its text.
        makeSysCurInfoLabel.Object.Parent!.Active = card.PresentEffect != "";
        new MaterialCells(makeSysMaterialRarityArr, makeSysMaterialIconArr, makeSysMaterialNumArr).Show(
            materials
        );
        makeSysUseBtnLabel.Text = card.Action;
        MendOrRaiseKey.Usable = materials.AreHeld;
        // The same gates as in makeSysClick. Lacking materials are told apart from them by Usable.
        MendOrRaiseKey.Refuses = IsBeyondShelter(SaveUtil.LevelOfFacility(motor)) || IsBeyondMine(card.Record);
        makeSysUseBtnGuideShine.Active = card.Guides && MendOrRaiseKey.IsLit;
        // Must be set before ShowMachineAtWork, which reads this mark to hide the button at the
        // top level.
        makeSysTopMark.Active = card.IsAtTop;
        ShowMachineAtWork(MachineOnCard is { IsBeingRaised: true });
    }

    /// <summary>
    /// Returns what still holds the level back, to stand in place of the tip, or null. The top
    /// level comes first, since no condition matters there.
    /// </summary>
    private string? ConditionOf(MachineCard card) =>
        card.IsAtTop ? null
        : IsBeyondMine(card.Record) ? MineNote(card.Record)
        : SaveUtil.LevelOfFacility(motor) is var level && IsBeyondShelter(level)
            ? $"需要先提升避难所等级到{level}级"
        : null;

    private void ShowMachineAtWork(bool isRunning)
    {
        makeSysUpingBg.Active = isRunning;
        MendOrRaiseKey.Object.Active = !isRunning && !makeSysTopMark.Active;
        // The amounts were already paid when the level-up began, so they are hidden while it runs.
        foreach (var amount in makeSysMaterialNumArr)
            amount.Object.Active = !isRunning;
    }
}
