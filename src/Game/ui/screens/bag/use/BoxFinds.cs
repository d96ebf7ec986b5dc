namespace EmberWilds;

/// <summary>Shows over the bag what comes out of boxes.</summary>
public sealed class BoxFinds : Component
{
    private const float SecondsOnShow = 2.6f,
        ScaleOfMany = 0.62f;

    public SceneObject found;
    public SceneObject foundThing;

    /// <summary>The things from the boxes that were opened in this frame.</summary>
    private readonly List<CollectObj> _fresh = [];
    private float _secondsLeft;

    private DrawnCards Cards => field ??= new(found, doneKey: null, foundThing);

    public void Add(CollectObj thing) => _fresh.Add(thing);

    protected override void Update()
    {
        if (_fresh.Count > 0)
        {
            found.LocalScale = new(_fresh.Count == 1 ? 1 : ScaleOfMany);
            Cards.Show([.. _fresh]);
            _fresh.Clear();
            _secondsLeft = SecondsOnShow;
        }
        else if (Cards.AreShown && (_secondsLeft -= Clock.RealDelta) <= 0)
            Cards.Dismiss();
    }
}
