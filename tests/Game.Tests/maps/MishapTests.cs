/*
 * Lets the hero die or the player quit in the middle of a set piece, such as a tram ride, a hoist
 * or a jump between trains, and checks that the game can go on. A case is a SetPiece, which says
 * where to start and when the piece has begun, and a Mishap. The test starts with At, plays up to
 * the piece, lets Suffer do the harm, plays on until the hero is free at another place, and ends
 * with AssertWhole. The conditions read the static Registry, so they fit whatever map is current.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class MishapTests
{
    public enum Mishap
    {
        Dies,
        /// <summary>
        /// Stamina is set to 0 before the deadly blow.
        /// </summary>
        DiesWithoutStamina,
        Quits,
    }

    /// <param name="Begun">The mishap comes <paramref name="Seconds"/> after this is true.</param>
    private sealed record SetPiece(int Chapter, int Area, Func<bool> Begun, float Seconds);

    /// <summary>
    /// Counted on the world's clock for each call of Play, so the three calls of a case have 900 s
    /// each.
    /// </summary>
    private const float MostSeconds = 900;

    /// <summary>
    /// The conditions are functions, so this table can be built before any session exists; they are
    /// asked during play, against the map of that moment. "tram", for example, begins when the hero
    /// hangs below another parent than his usual one, and the mishap follows 3 s later.
    /// </summary>
    private static readonly Dictionary<string, SetPiece> Pieces = new()
    {
        ["fuse"] = new(MapId.BrokenBridge, Area: 2, () => The<Map_2_LuZhang>().isStartBoomIng, Seconds: 0.1f),
        ["story"] = new(MapId.MinePit, Area: 1, () => Registry.Hud.isPlayingStory, Seconds: 1),
        ["cogs"] = new(
            MapId.BoneGallery,
            Area: 1,
            () => Map.AllBelow<Gear_1_Group>().Any(cogs => cogs.curActionIdx > 0),
            Seconds: 0.2f
        ),
        ["view"] = new(MapId.LastSubway, Area: 0, () => The<M_Camera_View>().Cinematics.IsPlaying, Seconds: 1),
        ["tram"] = new(
            MapId.RingRoad,
            Area: 0,
            () => Registry.Hero.Object.Parent != Registry.HeroParent,
            Seconds: 3
        ),
        ["hoist"] = new(MapId.Carrier, Area: 0, () => Registry.IsOnLift, Seconds: 4),
        ["jump"] = new(
            MapId.PrisonTrain,
            Area: 0,
            () => Registry.Hero.TravelCover.Tint.A == 1 && Registry.Hero.Position.X > 28,
            Seconds: 0.5f
        ),
        ["roof"] = new(MapId.PrisonTrain, Area: 1, () => TestPlayer.Living.Any(), Seconds: 1),
        ["ram"] = new(MapId.Prison, Area: 0, () => !The<Boss10_appear>().box.Enabled, Seconds: 0.1f),
    };
    private static SceneObject Map => Registry.CurrentMap.Object;
    /// <summary>
    /// True when the player himself moves a living hero who has arrived and is on neither a lift
    /// nor a vehicle.
    /// </summary>
    private static bool IsFree =>
        Entrance.HasArrived
        && !Registry.IsPlayerDead
        && Registry.InControl == Guide.Player
        && !Registry.IsOnLift
        && !Registry.IsDriving;

    /// <summary>
    /// Fails if the current map has no such component, so a condition that uses it may be asked
    /// only on its own map.
    /// </summary>
    private static T The<T>()
        where T : Component => Map.AllBelow<T>().First();

    [Theory]
    [InlineData("fuse", Mishap.Quits)]
    [InlineData("story", Mishap.Dies)]
    [InlineData("cogs", Mishap.Dies)]
    [InlineData("view", Mishap.DiesWithoutStamina)]
    [InlineData("tram", Mishap.Dies)]
    [InlineData("tram", Mishap.DiesWithoutStamina)]
    [InlineData("tram", Mishap.Quits)]
    [InlineData("hoist", Mishap.DiesWithoutStamina)]
    [InlineData("hoist", Mishap.Quits)]
    [InlineData("jump", Mishap.Dies)]
    [InlineData("jump", Mishap.Quits)]
    [InlineData("roof", Mishap.Dies)]
    [InlineData("roof", Mishap.Quits)]
    [InlineData("ram", Mishap.Dies)]
    public void A_player_who_dies_or_quits_in_a_set_piece_can_go_on(string name, Mishap mishap)
    {
        var piece = Pieces[name];
        using var session = At(piece);
        Play(session, until: piece.Begun);
        session.Run(piece.Seconds);
        // Noted after the delay, when the mishap is about to happen.
        var where = Place;

        Suffer(session, mishap);

        // Waking up at the old place is not enough; he has to get to another map or area with his
        // hands free. The second Play then lets windows and stories end, because they would hide
        // the keys that AssertWhole looks for.
        Play(session, until: () => IsFree && Place != where);
        session.Run(1);
        Play(session, until: () => IsFree && !Registry.Hud.IsAsideForWindow && !Registry.Hud.isPlayingStory);
        AssertWhole(session);
    }

    /// <summary>
    /// A map and an area together, so going from area 0 to area 1 of one map counts as another
    /// place.
    /// </summary>
    private static (string, Player_in_area_id) Place => (Registry.MapScene, Registry.Player.getCurAreaId());

    /// <summary>
    /// The level follows the chapter: 60 up to chapter 9 and 130 from chapter 10 on. Chapters
    /// beyond those open on normal difficulty are started on hard. Prepare saves the area, so that
    /// the session begins there and not at the start of the map.
    /// </summary>
    private static Session At(SetPiece piece) =>
        new(
            new SessionSetup
            {
                Account = Account.Mid with
                {
                    Level = piece.Chapter < 10 ? 60 : 130,
                    Map = piece.Chapter,
                    Chapter = piece.Chapter,
                    Difficulty =
                        piece.Chapter <= Util.ChaptersOn(Difficulty.Normal)
                            ? Difficulty.Normal
                            : Difficulty.Hard,
                    Guild = GuildRole.None,
                },
                Prepare = player =>
                    player.setCurAreaId(Enum.Parse<Player_in_area_id>($"area{piece.Area}"), isSaveNow: true),
            }
        );

    /// <summary>
    /// The test player stops when the goal is reached or the time is up, and the goal is then asked
    /// once more to tell the two apart. It must therefore still be true when asked twice in a row.
    /// </summary>
    private static void Play(Session session, Func<bool> until)
    {
        var tester = new TestPlayer(session);
        float end = session.World.Clock.RealNow + MostSeconds;
        tester.PlayUntil(() => until() || session.World.Clock.RealNow > end);
        if (!until())
            throw tester.Failure("he goes round in circles");
    }

    /// <summary>
    /// Quitting is a restart and involves no death. After a blow the hero must be dead within 0.1
    /// s, so a piece in which he can't be hurt fails here and not later with a misleading message.
    /// </summary>
    private static void Suffer(Session session, Mishap mishap)
    {
        if (mishap == Mishap.Quits)
        {
            session.Restart();
            return;
        }
        if (mishap == Mishap.DiesWithoutStamina)
            Registry.Stamina = 0;
        Blow.FellsHero();
        session.Run(0.1f);
        Assert.True(Registry.IsPlayerDead, "he can't die here");
    }

    /// <summary>
    /// Looks at what a set piece may have changed and a mishap may have left so: the hero's parent,
    /// his colliders, his looks, the camera, the keys and the size of the clearing around him.
    /// </summary>
    private static void AssertWhole(Session session)
    {
        session.Run(1.5f);
        Assert.Equal(Registry.HeroParent, Registry.Hero.Object.Parent);
        Assert.True(
            Registry.Hero.Feet.Active && Registry.Hero.Object.Child("feet")!.Active,
            "nothing touches him"
        );
        // The reverse of a jump, during which the travel cover is opaque.
        Assert.True(
            Registry.Hero.Figure.Tint.A == 1 && Registry.Hero.TravelCover.Tint.A == 0,
            "he isn't seen"
        );
        Assert.True(session.World.Camera.Follows && !Registry.IsChasedByBomber);
        // The view must be back at its size on foot, give or take 0.05.
        Assert.Equal(CameraRig.HalfHeightOnFoot, session.World.Camera.HalfSize.Y, 0.05f);
        Assert.True(
            Registry.Hud.FireKey.ActiveInHierarchy && Registry.Hud.PauseKey.ActiveInHierarchy,
            "his keys are gone"
        );
        Assert.True(
            Vector2.Distance(Registry.Hero.UsualDarknessSize, Registry.Hero.Darkness.LocalScale) < 0.01f,
            "the clearing is wide"
        );
    }
}
