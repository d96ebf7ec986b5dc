namespace EmberWilds;

/// <summary>An ambush: its monsters are hidden until the player walks in.</summary>
public class GameOverCheck : PlayerZone
{
    public SceneObject?[] monsterArr = [];
    public SceneObject[] disguises = [];
    public SceneObject[] remains = [];

    private bool _isFighting;

    public void startEvent()
    {
        Array.ForEach(monsterArr, monster => monster?.Active = true);
        DropDisguises();
        _isFighting = true;
        After(seconds: 1, Wake);
    }

    /// <summary>
    /// Whether all monsters are dead. A monster that has died since the last call still counts as alive.
    /// </summary>
    public bool checkAllMonsterIsDead()
    {
        bool wereGone = monsterArr.Length > 0 && monsterArr.All(monster => monster is not { Exists: true });
        for (int i = 0; i < monsterArr.Length; i++)
            if (monsterArr[i]?.Find<V_Monster>() is { isDead: true })
                monsterArr[i] = null;
        return wereGone;
    }

    protected override void Start()
    {
        if (!ChapterTraces.Has(Object))
            return;
        DropDisguises();
        SwitchZone(isOn: false);
    }

    protected override void Update()
    {
        // A change of maps takes the monsters away, which isn't a victory
        if (!_isFighting || Registry.IsMapChanging || Array.Exists(monsterArr, IsLiving))
            return;
        _isFighting = false;
        ChapterTraces.Add(Object);
    }

    protected override void PlayerEnters()
    {
        startEvent();
        SwitchZone(isOn: false);
    }

    private static bool IsLiving(SceneObject? monster) =>
        monster?.Find<V_Monster>() is { IsSwitchedOn: true, isDead: false };

    private void DropDisguises()
    {
        Array.ForEach(disguises, thing => thing.Active = false);
        Array.ForEach(remains, thing => thing.Active = true);
    }

    private void Wake()
    {
        foreach (var monster in monsterArr.Where(IsLiving))
            monster!.Get<V_Monster>().Rouse();
    }
}
