namespace EmberWilds;

/// <summary>Puts a special survivor on the map when a script asks for him.</summary>
public class M_Spawn_Wang_Hong_Npc : Component
{
    private static readonly DateTime LookChanged = new(2019, 7, 29);

    public SceneObject? tarPos;

    public string npc_name_1 = "";

    /// <summary>The template with the survivor's old look, used until <see cref="LookChanged"/>.</summary>
    public string npc_name_2 = "";
    public bool isOver;

    public void spawnNow()
    {
        if (tarPos == null || !Util.HasNeverHappened("npc" + npc_name_1))
            return;
        string look = Registry.LastServerTime > LookChanged ? npc_name_1 : npc_name_2;
        if (World.Templates.Make(TemplateOf(look), tarPos) is not { } person)
            return;
        person.Get<V_Follower>().disableAi();
        (person.Position, person.Name, person.Active) = (tarPos.Position, npc_name_1, true);
    }

    protected override void Start() => Object.Active = false;

    [TemplateName]
    private static string TemplateOf([CheckedWith("vera")] string name) => $"LoadPrefab/npc/{name}";
}
