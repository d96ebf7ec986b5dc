/*
 * Runs the window that merges the cores on a five-slot bench into one. Opening it empties the
 * bench; slot clicks or the one-key button then fill core_level_up_m_list, and updateOverCore
 * previews the outcome. CoreLevelUpClick gets a verdict from Merge.JudgePieces and runs MergeCores
 * inside SaveUtil.AllOrNothing only when it is Ready. In the shared list an index is a bench slot
 * and null an empty one, while Materials holds the same cores without the gaps.
 */
namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    public SceneObject Core_level_up_Main,
        Core_level_up_btn,
        Core_level_up_one_key_btn,
        Core_level_up_close_btn,
        Core_level_up_help_btn;

    public MergeBench Core_level_up_bench;
    public Label Core_level_up_refusal;

    /// <summary>One entry for each slot of the bench.</summary>
    public List<CollectObj?> core_level_up_m_list = [null, null, null, null, null];

    private List<CollectObj> Materials => [.. core_level_up_m_list.OfType<CollectObj>()];

    /// <summary>
    /// Built anew at each use, so the flags follow the window of cores: HidesHud is added only
    /// while that window is closed.
    /// </summary>
    private WindowDoor MergeDoor =>
        new(
            Core_level_up_Main,
            CoreLevelUpCloseBtnClick,
            CoreDoor.IsOpen ? Door.ClosesOnBackKey : Door.ClosesOnBackKey | Door.HidesHud,
            Sound: "ui_open_achieve"
        );

    public static string getCoreP(int rarity) =>
        rarity switch
        {
            >= Rarity.Blue and < Rarity.Orange => "额外获得1个核心属性",
            Rarity.Orange => "额外获得2个核心属性",
            Rarity.Red => "额外获得3个核心属性",
            Rarity.Pink => "额外获得4个核心属性",
            _ => "",
        };

    public void initCoreLevelUp()
    {
        Core_level_up_bench.Bind(clickCoreLevelUpM, closeOneCoreM);
        Core_level_up_btn.OnClick(CoreLevelUpClick);
        Core_level_up_btn.RefusesFor(
            () => Merge.Refusal(Materials, measure: "颗", noun: "核心"),
            Core_level_up_refusal
        );
        Core_level_up_one_key_btn.OnClick(CoreOneKeyClick);
        Core_level_up_close_btn.OnClick(CoreLevelUpCloseBtnClick);
        Core_level_up_help_btn.OnClick(CoreLevelUpHelpClick);
    }

    public void openCoreLevelUp()
    {
        // The same call closes the window if it is already open, so the jump button works as a
        // toggle.
        if (MergeDoor.IsOpen)
        {
            CoreLevelUpCloseBtnClick();
            return;
        }
        Registry.Hud.closeItemInfo();
        if (!MergeDoor.Open())
            return;
        resetCoreLevelUp();
        // The list is passed as a lambda because each reset or one-key fill replaces it with a new
        // object; a reference taken here would go stale.
        Core_level_up_one_key_btn.RefusesUnlessItFills(
            () => Registry.Player.Bag.PickCoresToMerge(),
            () => core_level_up_m_list,
            nothing: "没有可放的核心"
        );
    }

    public void CoreLevelUpCloseBtnClick(SceneObject? btn = null)
    {
        if (!MergeDoor.Close(btn))
            return;
        resetCoreLevelUp();
        refreshCoreGrid();
    }

    public void CoreLevelUpHelpClick(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.CoreMerge);

    public void updateOverCore()
    {
        if (Materials is not [var first, ..] cores)
            return;
        // The preview counts on a result one rarity above the first material, so rarity 3 previews
        // 4. A known result is shown as a core, otherwise only its rarity and attributes are.
        int next = first.Record.rarity + 1;
        if (CoreMerge.SureResult(cores) is { } key)
            ShowResult(new CollectObj(key, count: 1));
        else
            Core_level_up_bench.ShowUnknown(next, noun: "核心", ("获得1个主属性", getCoreP(next)));
    }

    public void CoreOneKeyClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        core_level_up_m_list = Merge.Spread(Registry.Player.Bag.PickCoresToMerge());
        if (Materials.Count == 0)
            Announce.Toast("无任何可添加的核心", seconds: 1);
        fillCoreLevelUpM();
        updateOverCore();
    }

    public void CoreLevelUpClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        var verdict = Merge.JudgePieces(Materials);
        if (verdict == MergeVerdict.Ready)
            SaveUtil.AllOrNothing(MergeCores);
        else
            Announce.Toast(verdict == MergeVerdict.Mixed ? "5件材料必须品质相同" : "材料不足", seconds: 1);
    }

    private void MergeCores()
    {
        if (CoreMerge.Make(Materials) is not { } result)
        {
            resetCoreLevelUp();
            return;
        }
        // Empties the list so that the used cores cannot be merged again. The bench is not cleared
        // here, because ShowResult draws the new core on it next.
        core_level_up_m_list = Merge.Spread([]);
        ShowResult(result);
        Core_level_up_bench.Succeed();
    }

    private void ShowResult(CollectObj core) =>
        Core_level_up_bench.Show(core, (core.CoreRecord!.desc, getCoreP(core.Record.rarity)));
}
