/*
 * Shows the player's buffs in two ways: as icons in a grid, and as text lines built from the buff
 * list. addBuffPbToView takes a hidden icon from a pool or clones a new one, and delBuffFromView
 * hides the icon and returns it to the pool. updateBuffShowTxt fills the labels from the first one
 * on and blanks the rest, while the mech's countdown shares the icons' grid.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiPlayerBuffGrid,
        playerBuffIconPb;

    public Grid UI_DeBuff_Grid;

    public Label[] buff_label_arr;

    /// <summary>The seconds until the player has to leave the mech, shown in front of the buffs' icons.</summary>
    public UI_PlayerBuff mechTime;

    /// <summary>
    /// Holds hidden icons only. An icon is pushed only while it is active, so removing it twice
    /// can't put it in here twice.
    /// </summary>
    private readonly Stack<SceneObject> _spareBuffIcons = [];

    private BuffLine?[] ShownBuffLines => field ??= new BuffLine?[buff_label_arr.Length];

    public void addBuffPbToView(BuffObj buff)
    {
        if (!buff.Record.is_show_icon)
            return;
        buff.Icon = _spareBuffIcons.TryPop(out var spare) ? spare : playerBuffIconPb.Clone(uiPlayerBuffGrid);
        // A reused icon still has its old place among the children, so it is moved to the end,
        // where a new buff belongs.
        buff.Icon.SiblingIndex = uiPlayerBuffGrid.Children.Count - 1;
        buff.Icon.Active = true;
        buff.playerBuffJs = buff.Icon.Get<UI_PlayerBuff>();
        buff.playerBuffJs.buffObj = buff;
        buff.playerBuffJs.updateInfo();
        UI_DeBuff_Grid.Reposition();
    }

    public void delBuffFromView(SceneObject? icon)
    {
        if (icon is { Active: true })
        {
            icon.Active = false;
            _spareBuffIcons.Push(icon);
        }
        UI_DeBuff_Grid.Reposition();
    }

    /// <summary>Called in every frame, but writes a label only when its line has changed.</summary>
    public void updateBuffShowTxt()
    {
        ShowMechTime();
        int written = 0;
        foreach (var buff in Registry.Player.Buffs.buffList)
            if (BuffLine.Of(buff, Clock.Now) is { } line)
                WriteBuffLine(written++, line);
        if (Registry.Hero.HitBody.BlocksLeft is > 0 and var blocks)
            WriteBuffLine(written++, BuffLine.OfBlocks(blocks));
        while (written < buff_label_arr.Length)
            WriteBuffLine(written++, line: null);
    }

    private void ShowMechTime()
    {
        if (mechTime.Object.Active != Registry.Hero.IsMech)
        {
            mechTime.Object.Active = Registry.Hero.IsMech;
            UI_DeBuff_Grid.Reposition();
        }
        if (Registry.Hero.IsMech)
            mechTime.updateTimeTxt(Math.Max(0, Registry.Hero.MechSecondsLeft));
    }

    private void initBuffView() => Registry.Player.Buffs.buffList.ForEach(addBuffPbToView);

    private void WriteBuffLine(int at, BuffLine? line)
    {
        // Lines that find no label are dropped: with 5 labels, a sixth line arrives with index 5
        // and ends here.
        if (at >= buff_label_arr.Length || ShownBuffLines[at] == line)
            return;
        ShownBuffLines[at] = line;
        buff_label_arr[at].Text = line?.ToString() ?? "";
        buff_label_arr[at].Tint = line?.Colour ?? Colour.White;
    }
}
