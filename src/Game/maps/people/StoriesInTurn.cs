namespace EmberWilds;

/// <summary>A person who has another story each day.</summary>
public class StoriesInTurn : Component
{
    public int[] stories = [];

    protected override void Start() =>
        Object.Get<M_Can_Talk>().story_id = stories[Math.Max(0, Registry.PlayerDay - 1) % stories.Length];
}
