namespace EmberWilds;

/// <summary>Where the player comes back after a death or a restart, instead of the start of his area.</summary>
public class SavePoint : PlayerZone
{
    /// <summary>Stands in the save for no point: he comes back at the start of his area.</summary>
    public const int StartOfArea = 0;

    /// <summary>Its number in its area, from 1; with <see cref="StartOfArea"/> it saves without saying so.</summary>
    public int save_point_id;

    /// <summary>A light on the ground, shown while the player has come back here.</summary>
    public SceneObject? box;

    /// <summary>Says where the arrow leads whoever comes back here.</summary>
    public M_Way_Arrow_Point? m_Way_Arrow_Point;

    /// <summary>The fights that he had won when he was here last, or was still in.</summary>
    private SpawnArea[] _fights = [];

    /// <summary>Tells the player that his progress is saved, once he sees again.</summary>
    public static void SaySaved() => Registry.Hero.After(Registry.Hero.SecondsLeftInDark, ShowSaved);

    /// <summary>In a fight he backs into the same point again and again, and has other things to read.</summary>
    private static void ShowSaved()
    {
        string text = LangUtil.getStr("进度已保存");
        if (Registry.CurrentMap is { Fight.IsOn: true })
            Registry.Hud.ShowHint(text, seconds: 3);
        else
            Registry.Hud.showAlertTxt(text, seconds: 3);
    }

    /// <summary>After a restart he goes on at this save point.</summary>
    public static void SaveProgress(int point) =>
        SaveUtil.saveLastChapterProgress(
            Registry.Player.getCurDifficult(),
            Registry.Player.getCurMapId(),
            Registry.Player.getCurAreaId(),
            point
        );

    /// <summary>Shows the mark of having come back here.</summary>
    public void enabledBox() => box?.Active = true;

    /// <summary>Hides the mark of having come back here.</summary>
    public void closeBox() => box?.Active = false;

    /// <summary>Leads whoever comes back here on.</summary>
    public void enabledWayArrow()
    {
        if (m_Way_Arrow_Point != null)
            m_Way_Arrow_Point.setWayArrow();
        else
            M_Way_Arrow_Point.Clear();
    }

    /// <summary>He has died further on and is back: what he had won up to here needn't be fought again.</summary>
    public void SkipWonFights()
    {
        foreach (var fight in _fights.Where(fight => fight.WasOver))
            fight.Skip();
    }

    protected override void Awake() => m_Way_Arrow_Point ??= Object.Find<M_Way_Arrow_Point>();

    /// <summary>Once the boss is beaten his save stands at the start of the next chapter, which has save points of its own.</summary>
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
