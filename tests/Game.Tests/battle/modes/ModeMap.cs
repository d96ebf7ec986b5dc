/*
 * Gives a test a running game and a hero who can be steered through it. The constructor ties one
 * TestPlayer to the session; a test then travels, usually to a proving ground, and uses the
 * helpers to walk, touch things and clear monsters. Map, Toast and PlayerAccount read the static
 * Registry at the moment of use, so they follow the hero to another map. Disposing the test ends
 * the session.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>The whole game, with one of the small proving maps in place of a mode's own map.</summary>
public abstract class ModeMap : IDisposable
{
    protected Session Session { get; } = new(Account.Mid);
    protected TestPlayer Tester { get; }

    protected ModeMap() => Tester = new(Session);

    protected static SysObj PlayerAccount => Registry.Account;
    protected static string Toast => Registry.Hud.ToastText.Text;
    protected static SceneObject Map => Registry.CurrentMap.Object;
    protected PlayerObj Player => Session.Player;

    public void Dispose()
    {
        Session.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void EnterProvingGround(int map, string provingGround)
    {
        // Has to precede Travel, so that the substitute is in place when the map is entered.
        Session.World.Scenes.Substitute(MapScenes.Of(map), by: $"proving_{provingGround}");
        Travel(map);
    }

    protected void Travel(int map)
    {
        Registry.Hud.goToMap(map, Player_in_area_id.area0);
        Session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
    }

    protected static T The<T>()
        where T : Component => Map.AllBelow<T>().First();

    protected static int Shown(IEnumerable<SceneObject> things) => things.Count(thing => thing.Active);

    protected int Asked(string request)
    {
        Session.Frame();
        Session.World.Web.AwaitReplies();
        return Session.Server.Requests.Count(asked => asked == request);
    }

    protected void Touch(Component thing)
    {
        // Going below the thing first makes the hero step onto it anew, even if he already stands
        // there.
        Tester.WalkTo(thing.Position - new Vector2(0, 1.2f));
        Tester.WalkTo(thing.Position);
    }

    protected void RemoveAllBut(int spared)
    {
        // ToList fixes the choice first, because removing monsters changes who is living.
        foreach (var monster in TestPlayer.Living.Skip(spared).ToList())
            monster.RemoveFromMap();
        Session.Frame();
    }
}
