/*
 * Lists test runs for pets, followers, other players and survivors, once for each setup in
 * Fights.AtBothFrameRates. Each Run carries a function that enters an arena, brings its ally in
 * and calls Lead to check that it keeps up. Followers and other players then fight waves in Watch,
 * while survivors only have to follow. PetRuns uses Lead, Surround and IsHurt from here.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Checks everybody who can accompany the player.</summary>
internal static class AllyRuns
{
    private const float FarthestBehind = 3;
    /// <summary>
    /// About 4.5 long, more than FarthestBehind, so an ally that stays where the hero set out is
    /// too far away.
    /// </summary>
    private static readonly Vector2 Walk = new(4.5f, 0.5f);

    public static Vector2 Feet => Registry.Hero.getFootPos();

    public static IEnumerable<Run> All() =>
        Fights.AtBothFrameRates.SelectMany(setup =>
            (IEnumerable<Run>)
                [
                    .. PetRuns.All(setup with { }),
                    .. Followers(setup with { }),
                    .. Helpers(setup with { }),
                    .. Escorts(setup with { }),
                ]
        );

    /// <summary>
    /// Being near isn't enough, since the ally may just be passing; it must have finished its path
    /// as well.
    /// </summary>
    public static void Lead(Trial trial, Walker ally)
    {
        trial.Player.WalkTo(Feet + Walk);
        trial.Expect(
            () => Util.DistanceToPlayer(ally.Position) < FarthestBehind && !ally.pathAgent.HasPath,
            withinSeconds: 5,
            otherwise: "it doesn't follow"
        );
    }

    /// <summary>
    /// Spreads the monsters evenly by angle: 3 of them at 0, 120 and 240, 8 of them 45 apart. A
    /// count of 0 gives an empty list.
    /// </summary>
    public static List<V_Monster> Surround(Arena arena, int count, float distance) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(i => arena.Release("peopleA", Facing.WayAt(i * 360f / count) * distance)),
        ];

    public static bool IsHurt(V_Monster monster) =>
        monster.isDead || monster.Stats.curHp < monster.Stats.maxHp;

    private static IEnumerable<Run> Followers(SessionSetup setup) =>
        from kind in Enum.GetValues<FollowerFight_All_Pb>()
        from talents in (string[])["a", "b"]
        select new Run($"{kind}_{talents}", setup, trial => Follow(trial, kind, talents));

    private static IEnumerable<Run> Helpers(SessionSetup setup) =>
        from look in Enumerable.Range(1, V_OtherPlayer.LookCount)
        select new Run($"Other_Player_{look}", setup, trial => Help(trial, look));

    private static IEnumerable<Run> Escorts(SessionSetup setup) =>
        from name in Consts.RescueSurvivors
        select new Run(name, setup, trial => Escort(trial, name));

    /// <param name="talents">One talent of each row.</param>
    private static void Follow(Trial trial, FollowerFight_All_Pb kind, string talents)
    {
        var arena = trial.EnterArena();
        trial.Session.Player.BringFirstFollower($"{kind}");
        var follower = Registry.FollowerActor!;
        var known = follower.Fighter.Talents;
        known.curGetTalentList = [.. Enumerable.Repeat(talents, Consts.const_follower_talent_row_count)];
        known.updateTalentSkill();
        Lead(trial, follower);
        // NoteCasts takes a running cooldown as the sign of a cast, so every skill must be ready
        // first; otherwise one still cooling down would count as cast.
        trial.Session.RunUntil(
            () => known.curFollowerSkill.TrueForAll(skill => skill.curTimeCd <= 0),
            mostSeconds: 60
        );
        // A copy, because NoteCasts removes skills from it while the follower keeps his own list.
        var waiting = known.curFollowerSkill.ToList();
        trial.Session.BeforeFrame += NoteCasts;
        for (int wave = 0; waiting.Count > 0; wave++)
        {
            // With 2 skills he gets three waves, one more than he has skills; the run fails if one
            // is still waiting after that. Without skills no wave is fought.
            if (wave > known.curFollowerSkill.Count)
                throw trial.Player.Failure($"he never casts {waiting[0].talentBase.Key}");
            Watch(trial, arena);
        }
        trial.Session.BeforeFrame -= NoteCasts;

        void NoteCasts() => waiting.RemoveAll(skill => skill.curTimeCd > 0);
    }

    private static void Help(Trial trial, int look)
    {
        var arena = trial.EnterArena();
        // A profile without a name, with a shelter of level 4, player level 30, no points for achievements, and a gun
        var profile = new JsonObject
        {
            ["base_info"] = "NULL|4|30|0",
            ["weapon_list"] = "null|null|null|ak1_10_3*1",
        };
        // Set only for the last look, and only while the other player is made and the first frame
        // is played.
        Registry.IsWithTutorialHelper = look == V_OtherPlayer.LookCount;
        trial.Session.Player.initOtherPlayer(profile, look);
        trial.Session.Frame();
        Registry.IsWithTutorialHelper = false;
        Lead(trial, Registry.OtherPlayerActor!);
        Watch(trial, arena);
    }

    /// <summary>
    /// The picture is taken 1.2 s into the fight, before the rest is played until no monster lives.
    /// </summary>
    private static void Watch(Trial trial, Arena arena)
    {
        Surround(arena, count: 3, distance: 3);
        trial.Player.Temper = Temper.Watches;
        trial.Player.PlayFor(seconds: 1.2f);
        trial.TakePicture("fight");
        trial.Player.PlayUntil(() => !TestPlayer.Living.Any());
    }

    private static void Escort(Trial trial, string name)
    {
        trial.EnterArena();
        // The survivor first waits with its AI off, one unit to the left of the hero, and follows
        // only after StartFollower.
        var survivor = trial.Session.World.Templates.Make("LoadPrefab/npc/" + name)!.Get<V_Follower>();
        survivor.disableAi();
        survivor.Position = Feet + new Vector2(-1, 0);
        trial.Session.Run(seconds: 0.5f);
        trial.TakePicture("waiting");
        survivor.StartFollower();
        Lead(trial, survivor);
        survivor.Object.Destroy();
    }
}
