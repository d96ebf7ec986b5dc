namespace EmberWilds;

/// <summary>A point at which the player comes back after a death or a restart, instead of the start of his area.</summary>
public class SavePoint : PlayerZone
{
    /// <summary>Saved in place of a save point's number when the player is to come back at the start of his area.</summary>
    public const int StartOfArea = 0;

    /// <summary>The number of the point in its area, counted from 1.</summary>
    public int save_point_id;

    /// <summary>The light on the ground that is shown after the player has come back here.</summary>
    public SceneObject? box;
    public M_Way_Arrow_Point? m_Way_Arrow_Point;

    /// <summary>The fights that the player had won, or was still fighting, when he was last here.</summary>
    private SpawnArea[] _fights = [];

    public static void SaySaved() => Registry.Hero.After(Registry.Hero.SecondsLeftInDark, ShowSaved);

    /// <summary>Tells the player that his progress is saved.</summary>
    private static void ShowSaved()
    {
        string text = LangUtil.getStr("进度已保存");
        if (Registry.CurrentMap is { Fight.IsOn: true })
            Registry.Hud.ShowHint(text, seconds: 3);
        else
            Registry.Hud.showAlertTxt(text, seconds: 3);
    }

    public static void SaveProgress(int point) =>
        SaveUtil.saveLastChapterProgress(
            Registry.Player.getCurDifficult(),
            Registry.Player.getCurMapId(),
            Registry.Player.getCurAreaId(),
            point
        );

    public void enabledBox() => box?.Active = true;

    public void closeBox() => box?.Active = false;

    public void enabledWayArrow()
    {
        if (m_Way_Arrow_Point != null)
            m_Way_Arrow_Point.setWayArrow();
        else
            M_Way_Arrow_Point.Clear();
    }

    public void SkipWonFights()
    {
        foreach (var fight in _fights.Where(fight => fight.WasOver))
            fight.Skip();
    }

    protected override void Awake() => m_Way_Arrow_Point ??= Object.Find<M_Way_Arrow_Point>();

    /// <summary>
    /// Saves how far the player has come. After the boss's death nothing is saved here, since the save then stands at
    /// the start of the next chapter.
    /// </summary>
    protected override void PlayerEnters()
    {
        if (Registry.IsChapterWonOrBossEntering)
            return;
        _fights =
        [
            .. Object.Parent!.AllBelow<SpawnArea>().Where(fight => fight.IsOver || fight.IsBeingFought),
        ];
        if (save_point_id != StartOfArea)
            SaySaved();
        Registry.Player.setCurAreaSavePointId(save_point_id);
        SaveProgress(save_point_id);
    }
}
