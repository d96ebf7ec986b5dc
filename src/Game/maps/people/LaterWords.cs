namespace EmberWilds;

/// <summary>A person who has told the player his story on an earlier visit, and now greets him in other words.</summary>
public sealed class LaterWords : Component
{
    /// <summary>Keys of talks.csv, one for each meeting. The last one is repeated.</summary>
    public string[] talks = [];

    /// <summary>Whether the player knows this person from the shelter.</summary>
    public bool isFromHome;

    private M_Can_Talk Point => Object.Get<M_Can_Talk>();

    private string Told => Point.talk.Length > 0 ? "told_" + Point.talk : $"told_story{Point.story_id}";

    protected override void Start()
    {
        if (Registry.Player is not { } player)
            return;
        if (IsTold(Told) || (isFromHome && player.OwnsShelter))
            Point.talk = talks.FirstOrDefault(talk => !IsTold("told_" + talk)) ?? talks[^1];
    }

    public void Remember() => Util.MarkAsHappened(Told);

    private static bool IsTold(string key) => !Util.HasNeverHappened(key);
}
