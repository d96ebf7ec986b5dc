namespace EmberWilds;

/// <summary>A bud in the ground, from which a flower monster springs when the player comes near.</summary>
public class Map_14_flower_spawn_point : PlayerZone
{
    private const int SurvivalLevel = 135,
        BeforeHeCame = -1;

    /// <summary>The bud's zone; the object's own collider if none is set.</summary>
    public Collider? box;

    private Collider Zone => box ??= Object.Get<Collider>();

    /// <summary>The player's save point when the flower sprang up; null as long as it hasn't.</summary>
    private int? _savedAt;

    public void reset()
    {
        if (Registry.ResumesWhereHeLeft && ChapterTraces.Has(Object))
            _savedAt = BeforeHeCame;
        bool isGone = _savedAt is { } point && point != Registry.Player.getCurAreaSavePointId();
        if (!isGone)
        {
            _savedAt = null;
            ChapterTraces.Remove(Object);
        }
        Zone.Enabled = Object.Active = !isGone;
    }

    public void startEvent()
    {
        if (Util.getMonsterPb(Monster_All_Pb.flower)?.Clone(Object.Parent).Get<V_Monster>() is { } flower)
            Raise(flower);
        ChapterTraces.Add(Object);
        _savedAt = Registry.Player.getCurAreaSavePointId();
        Object.Active = false;
    }

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead)
            return;
        Zone.Enabled = false;
        startEvent();
    }

    private void Raise(V_Monster flower)
    {
        int level = Registry.IsInSurvival ? SurvivalLevel : V_Monster.LevelOfArea;
        flower.Position = Position;
        flower.setMonsterObj(MonsterType.Ordinary, level, actsAtOnce: false);
        flower.anim.Play("enter", from: 0);
        Audio_Util.Play("flower_enter", Object);
    }
}
