/*
 * Runs the bench on which gems of one stack are merged into the next rarity. A stack arrives
 * through PutIn, either from the gem list or from the one-key button, and Rock_level_up_m holds it
 * until it is merged or removed. RockLevelUpClick merges as many batches as the stack allows,
 * using GemMerge for the rules. The field, the bench and the text on the button must change
 * together.
 */
namespace EmberWilds;

public partial class V_Rock_Sys_UI
{
    public SceneObject Rock_level_up_Main,
        Rock_level_up_close_btn,
        Rock_level_up_help_btn,
        Rock_level_up_one_key_btn;
    public Button Rock_level_up_btn;
    public MergeBench Rock_level_up_bench;
    public Label Rock_level_up_refusal;

    /// <summary>
    /// Null while the bench is empty. fillRockLevelUpM and updateOverRock need it set.
    /// </summary>
    public CollectObj? Rock_level_up_m;

    private WindowDoor MergeDoor =>
        new(Rock_level_up_Main, RockLevelUpCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    public void initRockLevelUp()
    {
        Rock_level_up_bench.Bind(_ => clickRockLevelUpM(), _ => closeOneRockM());
        Rock_level_up_btn.OnClick(RockLevelUpClick);
        Rock_level_up_btn.RefusesFor(() => GemMerge.Refusal(Rock_level_up_m), Rock_level_up_refusal);
        Rock_level_up_one_key_btn.OnClick(RockOneKeyClick);
        Rock_level_up_close_btn.OnClick(RockLevelUpCloseBtnClick);
        Rock_level_up_help_btn.OnClick(RockLevelUpHelpClick);
    }

    /// <summary>
    /// Works as a toggle once IsPastWindowChange is true: a second call closes the open window.
    /// </summary>
    public void openRockLevelUp()
    {
        if (Registry.Hud.IsPastWindowChange && MergeDoor.IsOpen)
            RockLevelUpCloseBtnClick();
        else if (MergeDoor.Open())
        {
            resetRockLevelUp();
            Rock_level_up_one_key_btn.RefusesUnlessItFills(
                () => [Registry.Player.Bag.PickGemsToMerge()],
                () => [Rock_level_up_m],
                nothing: "没有空闲的晶石"
            );
            Registry.Hud.WeekCardWindow.ShowKeysToIt();
            Registry.Hud.GrowthQuestsWindow.ShowKeysToIt();
        }
    }

    /// <summary>
    /// Closes the gem list first, since it may lie open over the bench.
    /// </summary>
    public void RockLevelUpCloseBtnClick(SceneObject? btn = null)
    {
        RockListCloseClick();
        if (MergeDoor.Close(btn))
            resetRockLevelUp();
    }

    public void RockLevelUpHelpClick(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.GemMerge);

    public void clickRockLevelUpM(SceneObject? btn = null) => openRockList(SocketCell.ForMerge);

    /// <summary>
    /// The bench holds one stack only, so taking away one gem empties it.
    /// </summary>
    public void closeOneRockM(SceneObject? btn = null) => resetRockLevelUp();

    public void RockOneKeyClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        // Emptied before the search, so the bench stays empty when no stack is found.
        resetRockLevelUp();
        if (Registry.Player.Bag.PickGemsToMerge() is { } stack)
            PutIn(stack);
        else
            Announce.Toast("未找到空闲的晶石", seconds: 1);
    }

    public void resetRockLevelUp()
    {
        Rock_level_up_m = null;
        Rock_level_up_bench.Clear();
        ShowAmountOnKey();
    }

    /// <summary>
    /// The number appears only above one batch: with 5 gems to a batch, 10 spare gems read "合成2块"
    /// and 9 read "合成".
    /// </summary>
    private void ShowAmountOnKey() =>
        Rock_level_up_btn.Text =
            Rock_level_up_m is { } stack && GemMerge.Batches(stack) is > 1 and var made
                ? LangUtil.getStr("合成{0}块", $"{made}")
                : LangUtil.getStr("合成");

    public void fillRockLevelUpM()
    {
        var stack = Rock_level_up_m!;
        // With 5 gems to a batch, 12 spare gems fill five cells of 2 each, and 3 spare gems fill
        // three cells of 1.
        int slots = Math.Min(stack.CountOutsideSockets, Merge.PiecesNeeded(stack.Record.rarity));
        Rock_level_up_bench.Lay(
            [.. Enumerable.Repeat(stack, slots)],
            each: Math.Max(1, GemMerge.Batches(stack))
        );
    }

    public void updateOverRock()
    {
        // Gives a preview even for an incomplete batch, because ResultOf counts at least one gem.
        var result = GemMerge.ResultOf(Rock_level_up_m!);
        Rock_level_up_bench.Show(result, GemMerge.Effects(result.Record));
    }

    public void RockLevelUpClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (Rock_level_up_m is not { } stack)
            Announce.Toast("材料不足", seconds: 1);
        else if (GemMerge.Batches(stack) == 0)
            Announce.Toast(stack.Record.rarity == Rarity.Red ? "材料不足3件" : "材料不足5件", seconds: 1);
        else
        {
            SaveUtil.AllOrNothing(() => GemMerge.Make(stack));
            // Cleared by hand instead of through resetRockLevelUp, because the bench is to show
            // its success and not be cleared.
            Rock_level_up_m = null;
            ShowAmountOnKey();
            Rock_level_up_bench.Succeed();
        }
    }

    private void PutIn(CollectObj stack)
    {
        // Set first, since the three calls below read it.
        Rock_level_up_m = stack;
        fillRockLevelUpM();
        updateOverRock();
        ShowAmountOnKey();
    }
}
