/*
 * Sets up a battle world in which monsters have something to fight without a playing hero. The
 * constructor fills the static Registry, lays a square of walkable ground and builds a Dummy whose
 * body parts are lent to a sleeping V_Player. Tests then call Release to spawn a monster, Deal,
 * Slay or Cover to hurt it, and Run or RunUntil to let time pass. Registry is shared static state,
 * so what the constructor writes there has to be in place before a monster is released.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Open ground with a dummy in the hero's place.</summary>
public class MonsterYard : AccountGame
{
    public const string NoKey = Noted.Null;

    public const int PlainSkill = 0;

    public const float EndOfGround = 10;

    private const string Folder = "LoadPrefab/monster_pb/";

    public World World => Game.World;
    public Dummy Target { get; }

    public MonsterYard()
    {
        Registry.AreaRecord = new GDECurAreaSetRootData
        {
            drop_monster_key = NoKey,
            little_boss_drop_key = NoKey,
        };
        Registry.InControl = Guide.Player;
        Registry.ShowsDamage = false;
        Registry.CalledMonsterTemplates = [.. Kinds.Select(Template)];
        // Fields are matched by name: a name in SharedHits must be both a field of Registry and a
        // template under hits/. Other SceneObject fields are left as they are.
        foreach (var field in typeof(Registry).GetFields())
        {
            bool isShared = field.FieldType == typeof(SceneObject) && SharedHits.Contains(field.Name);
            if (isShared)
                field.SetValue(null, World.Templates.Find("hits/" + field.Name));
        }
        Vector2[] corners =
        [
            new(-EndOfGround, -EndOfGround),
            new(EndOfGround, -EndOfGround),
            new(EndOfGround, EndOfGround),
            new(-EndOfGround, EndOfGround),
        ];
        World.Paths.Add(new PathGround(WalkableGround.Of(corners)));

        var feet = World.Scenes.Make("dummy");
        feet.Add(
            new Collider
            {
                Layer = "player_hurt",
                Offset = new(0, 0.3f),
                Size = new(0.25f, 0.5f),
            }
        );
        Target = feet.Add(new Dummy());
        var middle = new SceneObject(World, "blood", feet) { LocalPosition = new(0, 0.34f) };
        // Registry.Hero must not be null, but an active hero would act on his own. This one is
        // inactive and only points at the dummy's feet and middle.
        var asleep = World.Scenes.Make("player");
        asleep.Active = false;
        Registry.Hero = asleep.Add(new V_Player { Feet = feet, Middle = middle });
    }

    public static IEnumerable<string> Kinds =>
        GdeRootUtil.GetAllGDEData(typeof(GDEMonsterSpRootData))!.Select(kind => kind.Key);

    private static string[] SharedHits =>
        [
            "monster_hurt_2_pb",
            "hit_light_sword_pb",
            "hit_light_bullet_pb",
            "posion_floor_pb",
            "boom_for_dead_body_pb",
            "ice_boom_3_damage_pb_08",
            "posion_boom_4_damage_pb_08",
        ];

    public SceneObject Template(string name) => World.Templates.Find(Folder + name)!;

    public V_Monster Release(
        string kind,
        Vector2 at,
        bool thinks = true,
        string bossKey = NoKey,
        int level = 20
    )
    {
        var monster = UltimatePool.spawn(Template(kind))!.Get<V_Monster>();
        monster.Position = at;
        // The boss key decides the type too: with anything but NoKey the monster is set up as a
        // little boss.
        int type = bossKey == NoKey ? MonsterType.Ordinary : MonsterType.LittleBoss;
        monster.setMonsterObj(type, level, bossKey, actsAtOnce: thinks);
        return monster;
    }

    /// <summary>
    /// The dummy counts as the striker. The last argument of hurtNow is the reverse of staggers, so
    /// by default it is true.
    /// </summary>
    public void Deal(V_Monster monster, long amount, bool staggers = false) =>
        monster.hurtNow(Target.Object, new DamageObj(HitKind.Plain, amount), !staggers);

    public void Slay(V_Monster monster) => Deal(monster, monster.Stats.curHp);

    /// <summary>
    /// Lays a skill's hit box over the monster's middle, so contact and not a direct call brings
    /// the damage.
    /// </summary>
    public boss_skill_one_ball Cover(V_Monster monster, long amount, int id = PlainSkill)
    {
        var box = World.Scenes.Make("skill");
        (box.Tag, box.Position) = (MonsterHit.SkillTag, monster.Middle.Position);
        box.Add(new Collider { Layer = "player_attack" });
        return box.Add(new boss_skill_one_ball { bs_skill_id = id, Damage = new(HitKind.Skill, amount) });
    }

    public void Run(float seconds) => Game.Run(seconds);

    public bool RunUntil(Func<bool> isDone, float mostSeconds)
    {
        // The condition is checked before each frame, so no time passes if it holds already. When
        // time runs out, the last check decides the result.
        for (float end = World.Clock.Now + mostSeconds; !isDone() && World.Clock.Now < end; )
            World.Frame(Clock.StepSeconds);
        return isDone();
    }

    public sealed class Dummy : Component
    {
        public int Hits { get; set; }

        protected override void OnTriggerEnter(Collider mine, Collider other) => Hits++;
    }
}
