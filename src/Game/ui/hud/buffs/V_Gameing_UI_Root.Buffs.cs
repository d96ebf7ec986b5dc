namespace EmberWilds;

// The icons and lines of all good and bad effects on the player
public partial class V_Gameing_UI_Root
{
    public SceneObject uiPlayerBuffGrid,
        playerBuffIconPb;

    /// <summary>
    /// The grid that arranges the icons of all buffs, good and bad. It belongs to <see cref="uiPlayerBuffGrid"/>.
    /// </summary>
    public Grid UI_DeBuff_Grid;

    /// <summary>The lines that name the good effects on the player.</summary>
    public Label[] buff_label_arr;

    /// <summary>The seconds until the player has to leave the mech, shown in front of the buffs' icons.</summary>
    public UI_PlayerBuff mechTime;

    /// <summary>
    /// The icons of ended buffs, used again for new buffs. Some buffs begin and end many times in a fight.
    /// </summary>
    private readonly Stack<SceneObject> _spareBuffIcons = [];

    private BuffLine?[] ShownBuffLines => field ??= new BuffLine?[buff_label_arr.Length];

    /// <summary>Adds the buff's icon, if it has one.</summary>
    public void addBuffPbToView(BuffObj buff)
    {
        if (!buff.Record.is_show_icon)
            return;
        buff.Icon = _spareBuffIcons.TryPop(out var spare) ? spare : playerBuffIconPb.Clone(uiPlayerBuffGrid);
        buff.Icon.SiblingIndex = uiPlayerBuffGrid.Children.Count - 1;
        buff.Icon.Active = true;
        buff.playerBuffJs = buff.Icon.Get<UI_PlayerBuff>();
        buff.playerBuffJs.buffObj = buff;
        buff.playerBuffJs.updateInfo();
        UI_DeBuff_Grid.Reposition();
    }

    /// <summary>Hides the icon of an ended buff.</summary>
    public void delBuffFromView(SceneObject? icon)
    {
        if (icon is { Active: true })
        {
            icon.Active = false;
            _spareBuffIcons.Push(icon);
        }
        UI_DeBuff_Grid.Reposition();
    }

    /// <summary>
    /// Writes the lines of the good effects. It is called in every frame, but writes a label only when its line has
    /// changed.
    /// </summary>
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
        if (at >= buff_label_arr.Length || ShownBuffLines[at] == line)
            return;
        ShownBuffLines[at] = line;
        buff_label_arr[at].Text = line?.ToString() ?? "";
        buff_label_arr[at].Tint = line?.Colour ?? Colour.White;
    }
}
