/*
 * Has the game load a bare ground in place of chapter 2, brings the player there and spawns
 * monsters near the player's feet. The constructor registers the substitution before it enters,
 * since the load asks for the chapter's own scene; when it returns, monsters can be released at
 * once. Enter may be called again to load the ground anew. Both public releases end in the private
 * one, which finds the template and sets type, level and place.
 */
namespace EmberWilds.Rehearsal;

/// <summary>An empty map on which tests and tools can meet any monster.</summary>
public sealed class Arena
{
    public const string MonsterFolder = "LoadPrefab/monster_pb/";
    private const string Ground = "proving_ground",
        NoBoss = Noted.Null;
    private const int Chapter = 2;
    private static readonly Vector2 UsualPlace = new(2.6f, 0);

    private readonly Session _session;

    public Arena(Session session)
    {
        _session = session;
        session.World.Scenes.Substitute($"chapter_{Chapter}", by: Ground);
        Enter();
    }

    /// <summary>Null = the player's level.</summary>
    public int? Level { get; set; }

    public void Enter()
    {
        // Waits out a running scene or the player's death before the map and area are set and the
        // load begins.
        _session.RunUntil(() => Registry.InControl != Guide.Scene && !Registry.IsPlayerDead);
        _session.Player.setCurMapId(Chapter);
        _session.Player.setCurAreaId(Player_in_area_id.area0, isSaveNow: true);
        Registry.Hero.ResetForNextMap();
        Registry.MainScene!.loadMainMap(Chapter);
        _session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
    }

    /// <param name="offset">From the player's feet.</param>
    public V_Monster Release(string kind, Vector2? offset = null) =>
        Release(MonsterFolder + kind, MonsterType.Ordinary, NoBoss, offset);

    /// <summary>By the key of a boss's record, such as "boss4_1" or "little_boss_dog_1".</summary>
    public V_Monster ReleaseBoss(string record, Vector2? offset = null)
    {
        bool isLittle = record.StartsWith("little_boss_", StringComparison.Ordinal);
        if (!isLittle)
            Registry.Hud.showBossHpBar();
        return Release(
            TemplateOfBoss(record),
            isLittle ? MonsterType.LittleBoss : MonsterType.BigBoss,
            record,
            offset
        );
    }

    private V_Monster Release(string template, int monsterType, string bossKey, Vector2? offset)
    {
        var world = _session.World;
        var pattern = world.Templates.Find(template) ?? throw _session.Failure($"no monster \"{template}\"");
        var monster = UltimatePool.spawn(pattern)!.Get<V_Monster>();
        monster.setMonsterObj(monsterType, Level ?? _session.Player.curLevel, bossKey);
        // The monster lands on the spot nearest to the wanted one that Paths offers, so it may
        // stand elsewhere than the offset says.
        monster.Position = world.Paths.Nearest(Registry.Hero.getFootPos() + (offset ?? UsualPlace));
        return monster;
    }

    /// <summary>
    /// Cuts the last number off the record: "boss4_1" gives "boss4", and "little_boss_dog_1" gives
    /// "little_boss/dog_little_boss". The switch holds the kinds whose template is named otherwise,
    /// so "boss_3_1" gives "boss3_1". A record without an underscore throws.
    /// </summary>
    private static string TemplateOfBoss(string record)
    {
        const string Little = "little_boss_";
        string kind = record[..record.LastIndexOf('_')];
        if (kind.StartsWith(Little, StringComparison.Ordinal))
            return $"{MonsterFolder}little_boss/{kind[Little.Length..]}_little_boss";
        return MonsterFolder
            + kind switch
            {
                "boss_3" => "boss3" + record[kind.Length..],
                "lin_di_boss" => record,
                "boss11_1" => "boss11_step2",
                _ => kind,
            };
    }
}
