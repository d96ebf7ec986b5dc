namespace EmberWilds;

public sealed partial class UnmissableTalk
{
    /// <summary>How far a person can be from the player and still be well on the screen.</summary>
    private static readonly Vector2 Sight = new(3, 1.8f);

    /// <summary>Whether the way still leads the player past the speaker.</summary>
    private bool WillComeBy =>
        Vector2.Distance(speaker!.Position, Registry.Hero.Position) > Earshot
        && WayAhead.LeadsTo is { } goal
        && Vector2.Distance(speaker.Position, goal.Position)
            < Vector2.Distance(Registry.Hero.Position, goal.Position);

    private static bool IsFree =>
        Registry.InControl == Guide.Player
        && !Registry.IsPlayerDead
        && !Registry.IsMapChanging
        && Registry.Hero.SecondsLeftInDark == 0
        && !Registry.IsDriving
        && !Registry.Hud.IsAsideForWindow
        && Registry.CurrentMap is { Fight.IsOn: false };

    /// <summary>Whether the player is put beside the speaker. In a boss's hall he hears the speaker from afar instead.</summary>
    private bool FetchesHim => Registry.CurrentMap.Fight.Hall == null && (stand != null || !IsInSight);

    private bool IsInSight
    {
        get
        {
            var way = Vector2.Abs(speaker!.Position - Registry.Hero.Position);
            return way.X < Sight.X && way.Y < Sight.Y;
        }
    }
}
