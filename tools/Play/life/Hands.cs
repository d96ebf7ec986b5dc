using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>How the player gets about at home: he walks to people, opens windows, and taps what a finger can reach.</summary>
internal sealed class Hands(Session session, TestPlayer player)
{
    private const float AnswerSeconds = 0.7f;
    private readonly WayBack _back = new(session);
    public Session Session => session;
    public PlayerObj Player => session.Player;

    public void CloseEverything() => _back.CloseEverything();

    /// <summary>Goes home, with a stop in the camp if the game shows something new there.</summary>
    public void GoHome()
    {
        const int MostStops = 3;
        for (int stops = 0; Player.getCurMapId() != MapId.Shelter || Registry.IsVisiting; stops++)
        {
            if (stops == MostStops)
                throw player.Failure("the pause menu doesn't lead home");
            player.PlayUntil(() =>
                Registry.InControl != Guide.Scene
                && !Registry.IsPlayerDead
                && Registry.Hud.PauseKey.Get<Button>().IsLit
            );
            if (_back.TryToLeaveMap())
                player.PlayUntil(() => MapId.IsHub(Player.getCurMapId()) && Entrance.HasArrived);
        }
    }

    /// <returns>False if the place isn't there, or offers nothing.</returns>
    public bool Visit(System_Name_All system)
    {
        CloseEverything();
        if (!session.HasTalkPoint(system) || !player.Meet(session.TalkPoint(system)))
            return false;
        session.Run(AnswerSeconds);
        return true;
    }

    public void BackTo(SceneObject key)
    {
        const int MostWindows = 4;
        for (
            int tries = 0;
            tries < MostWindows && key.ActiveInHierarchy && Reach.Obstacle(key) != null;
            tries++
        )
            session.Back();
    }

    /// <summary>Takes an item apart, unless the player still wears it.</summary>
    public void TakeApart(CollectObj thing)
    {
        if (OpenFromBag() && TapInBag(thing))
            Tap(Registry.Hud.itemInfoDelBtn);
        CloseEverything();
    }

    public static readonly string[] ToWings = ["player_ji_jia_btn", "player_ji_jia_wing_rarity"];

    public bool OpenFromBag(params string[] way)
    {
        CloseEverything();
        return Tap(Registry.Hud.BagKey) && Array.TrueForAll(way, key => Tap(session.Find(key)));
    }

    public bool TapInBag(CollectObj thing) =>
        TapRow(Registry.Hud.ShownBagCells.Find(cell => cell.IsSwitchedOn && cell.Item == thing));

    /// <summary>Unfolds the folded bar first.</summary>
    public bool OpenFromBar(SceneObject key)
    {
        CloseEverything();
        return Tap(key);
    }

    /// <inheritdoc cref="Tap(SceneObject)"/>
    public bool Tap(Component? key) => Tap(key?.Object);

    /// <summary>Says yes to a question that follows, unless that costs money.</summary>
    /// <returns>False if a finger can't reach the button.</returns>
    public bool Tap(SceneObject? key)
    {
        if (key == null)
            return false;
        session.LookInBar(key);
        if (Reach.Obstacle(key) != null)
            return false;
        session.Run(Session.GlanceSeconds);
        if (Reach.Obstacle(key) != null)
            return false;
        session.TapAtOnce(key);
        session.Run(AnswerSeconds);
        if (Registry.Hud.ConfirmKey is { IsSwitchedOn: true } yes && !CostsMoney(yes.Object))
        {
            session.Tap(yes);
            session.Run(AnswerSeconds);
        }
        return true;
    }

    /// <summary>Scrolls the list if it has to.</summary>
    public bool TapRow(Component? row) => TapKeyOf(row, row);

    /// <inheritdoc cref="TapRow(Component)"/>
    public bool TapRow(SceneObject row) => TapRow(row.Find<Component>());

    /// <summary>Scrolls the list if it has to.</summary>
    public bool TapKeyOf(Component? row, Component? key)
    {
        if (row is not { IsSwitchedOn: true })
            return false;
        if (row.Object.FindInParents<ScrollView>() != null)
            session.ScrollTo(row.Object);
        return Tap(key);
    }

    public List<T> Shown<T>()
        where T : Component => [.. Front.Shown<T>(session.World.Interface.Root)];

    /// <summary>Taps again as long as that changes the player's property.</summary>
    /// <returns>False if no tap has changed anything.</returns>
    public bool TapWhileItHelps(Component key, int mostTimes)
    {
        for (int times = 0; times < mostTimes; times++)
        {
            var before = Ledger.Of(Player);
            if (!Tap(key) || Ledger.Of(Player).Since(before).IsEmpty)
                return times > 0;
        }
        return true;
    }

    /// <summary>Whether the button names a price in yuan, or leads to the window for purchases with real money.</summary>
    public static bool CostsMoney(SceneObject key) =>
        TextsOf(key).Any(text => text.EndsWith('元') || text.Contains("充值", StringComparison.Ordinal));

    public static IEnumerable<string> TextsOf(SceneObject key) =>
        Front.Shown<Label>(key).Select(label => label.Text);
}
