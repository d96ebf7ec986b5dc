/*
 * Offers a rebuild of the piece on the item card, showing it beside a preview of the result.
 * openEqMake stores the piece in _gear, and the GearRebuild is derived afresh from its key when
 * needed, because a rebuild changes that key. A click goes through RefusalOfRebuild, then
 * RebuildGear pays, applies the change and refreshes the views that show the piece.
 */
namespace EmberWilds;

public partial class V_Eq_Break_UI
{
    private static readonly Vector2 ResultBesidePiece = new(155, 10),
        ResultAlone = new(-11.7f, 10);

    public SceneObject eq_make_main,
        eq_make_close_btn,
        eq_make_help_btn,
        eq_make_now_btn,
        eq_make_success;
    public RebuildSide eq_make_before;
    public RebuildSide eq_make_after;
    public Cost eq_make_cost;
    public Image eq_make_burst;
    public Label eq_make_tip;

    private static WeaponObj?[] Weapons => Registry.Player.UsualWeapons.Slots;

    private WindowDoor RebuildDoor =>
        new(
            eq_make_main,
            eq_make_close_btn_click,
            Door.NotRightAfterWindowChange | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    private Break Bench =>
        new(
            eq_make_before.Widgets,
            eq_make_after.Widgets,
            eq_make_cost.Widgets,
            eq_make_now_btn,
            eq_make_success
        );

    public void openEqMake()
    {
        // A repeated call acts as a toggle: if Close succeeds, nothing is opened again.
        if (Registry.Hud.IsPastWindowChange && RebuildDoor.Close())
            return;
        var gear = Registry.ItemOnCard!;
        // Target is null at the top of a family: from level 180 without a 190, NewLevel falls back
        // to 10, which is not above 180.
        if (GearRebuild.Of(gear).Target == null)
            Announce.Toast(GearRebuild.NothingHigher);
        else if (RebuildDoor.Open())
        {
            _gear = gear;
            updateEqMakeOver();
        }
    }

    public void updateEqMakeOver()
    {
        var rebuild = GearRebuild.Of(_gear);
        Bench.Offer(ResultBesidePiece);
        eq_make_before.Show(_gear, rebuild.From);
        // Preview changes a copy made from the piece's saved text, so _gear stays as it is until
        // the player confirms.
        eq_make_after.Show(rebuild.Preview(_gear), rebuild.NewLevel);
        eq_make_cost.ShowCoins(rebuild.Price.Amount);
        updateTipTxt(_gear);
    }

    public void updateTipTxt(CollectObj item)
    {
        eq_make_tip.Text = GearRebuild.Of(item).Tip(item.TimesRebuilt, Registry.Player.curLevel);
        // The refusal is worked out from _gear and not from item, so callers must pass the same
        // piece.
        eq_make_now_btn.Get<Button>().Refuses = RefusalOfRebuild() != null;
    }

    private string? RefusalOfRebuild() =>
        GearRebuild
            .Of(_gear)
            .Refusal(_gear.TimesRebuilt, Registry.Player.curLevel, Purse.Held(Currency.Coins));

    public void eq_make_now_btn_click(SceneObject? btn = null)
    {
        // While the success object is showing, further clicks do nothing, which prevents a second
        // paid rebuild.
        if (eq_make_success.Active)
            return;
        if (RefusalOfRebuild() is { } refusal)
            Announce.Toast(refusal);
        else
            SaveUtil.AllOrNothing(() => RebuildGear(GearRebuild.Of(_gear)));
    }

    public void eq_make_close_btn_click(SceneObject? btn = null) => RebuildDoor.Close(btn);

    public void eq_make_help_btn_click(SceneObject? btn) =>
        Registry.RewardWindows.ShowHelp(HelpTopic.GearRemake);

    private void RebuildGear(GearRebuild rebuild)
    {
        // The rebuild was derived before Apply, so its price follows the old level. If payment
        // fails, the piece is left unchanged.
        if (!rebuild.Price.Pay(purpose: "改造" + _gear.Record.true_key))
            return;
        rebuild.Apply(_gear);
        // FindIndex gives -1 when no weapon slot holds the piece, and the icon is then left alone.
        if (Array.FindIndex(Weapons, weapon => weapon?.Item == _gear) is >= 0 and var slot)
            Registry.Hud.updateOneWeaponIcon(slot, Weapons[slot]!);
        // A worn piece affects its wearer's totals, while a spare one only needs its list cell
        // redrawn, if that still exists.
        if (_gear.IsWorn)
            Wearer.Recount();
        else if (Registry.ChosenCell is { Exists: true } cell)
            cell.updateInfo();
        Registry.Hud.showItemInfo(_gear);
        RebuildDoor.BeFirstAtBackKey();
        Announce.Toast("改造完成！", seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        Bench.Succeed(ResultAlone, eq_make_burst);
        // Apply has raised TimesRebuilt, so the tip and the button's refusal must be worked out
        // again.
        updateTipTxt(_gear);
    }

    private void WireRebuild()
    {
        eq_make_now_btn.OnClick(eq_make_now_btn_click);
        eq_make_close_btn.OnClick(eq_make_close_btn_click);
        eq_make_help_btn.OnClick(eq_make_help_btn_click);
    }
}
