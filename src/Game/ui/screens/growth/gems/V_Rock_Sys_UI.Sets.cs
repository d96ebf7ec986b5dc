/*
 * Shows a window with the five gem sets of one piece of gear, and which of them are active.
 * openRockEpic counts the active affixes, lights that many lines from the top, and then draws the
 * gear with the gems in its sockets. The text of each line comes from a table record chosen by the
 * set's number and the variant that the item holds.
 */
namespace EmberWilds;

// The bonuses that a piece of gear gets when it holds three gems
public partial class V_Rock_Sys_UI
{
    /// <summary>
    /// Set number n uses entry n - 1; there must be one entry for each label.
    /// </summary>
    private static readonly string[] SetConditions =
    [
        "镶嵌3块晶石激活:",
        "镶嵌3块蓝色品质激活:",
        "镶嵌3块金色品质激活:",
        "镶嵌3块橙色品质激活:",
        "镶嵌3块红色品质激活:",
    ];

    public SceneObject Rock_Epic_Main,
        Rock_Epic_close_btn;
    public Label Rock_Epic_Title,
        Rock_Epic_name;
    public Image Rock_Epic_frame,
        Rock_Epic_icon;

    /// <summary>
    /// Frames and icons share one index, which is the socket's number.
    /// </summary>
    [Count(3)]
    public Image[] Rock_Epic_gem_frames,
        Rock_Epic_gem_icons;

    [Count(5)]
    public Label[] Rock_Epic_Label_Arr;

    [Count(5)]
    public SceneObject[] Rock_Epic_lit_arr;

    private WindowDoor SetDoor => new(Rock_Epic_Main, closeRockEpic, Door.ClosesOnBackKey);

    public void openRockEpic(CollectObj item)
    {
        SetDoor.Open();
        int active = item.ActiveGemAffixes.Count;
        // Zero needs its own case, because ColourRarityOfSet(0) would give green.
        string colour = Util.getColorByRarity(active == 0 ? Rarity.White : ColourRarityOfSet(active));
        Rock_Epic_Title.Text = $"{colour}晶石组合[-]";
        foreach (var (index, label) in Rock_Epic_Label_Arr.Index())
        {
            // With two active affixes, indexes 0 and 1 are lit and the other three stay dark.
            Rock_Epic_lit_arr[index].Active = index < active;
            label.Text = SetLine(index + 1, item.GemAffixVariants[index], index < active);
        }
        ShowInlaid(item);
    }

    public void closeRockEpic(SceneObject? btn) => SetDoor.Close(btn);

    private static int ColourRarityOfSet(int number) => number + Rarity.Green;

    /// <summary>
    /// Takes the number from 1, not the index. A value1 of 0.15 is shown as 15.
    /// </summary>
    private static string SetLine(int number, int id, bool isActive)
    {
        var set = GdeRootUtil.Needed<GDERockEpicRootData>($"rock_epic_{number}_{id}");
        string bonus = LangUtil.getStr(set.desc, $"{(int)MathF.Round(set.value1 * 100)}"),
            state = isActive ? "[44FF45]（已激活）[-]" : "[929292]（未激活）[-]";
        return $"{Util.getColorByRarity(ColourRarityOfSet(number))}{SetConditions[number - 1]} {bonus}[-]{state}";
    }

    private void ShowInlaid(CollectObj item)
    {
        ItemSlot.Show(Rock_Epic_frame, Rock_Epic_icon, item);
        ItemSlot.Name(Rock_Epic_name, item);
        // Empty sockets are blanked, so no gem of an earlier item stays visible.
        foreach (var (socket, frame) in Rock_Epic_gem_frames.Index())
        {
            if (item.getOneRockByIdx(socket) is { } gem)
                ItemSlot.Show(frame, Rock_Epic_gem_icons[socket], gem);
            else
                ItemSlot.Blank(frame, Rock_Epic_gem_icons[socket]);
        }
    }
}
