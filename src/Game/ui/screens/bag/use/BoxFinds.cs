namespace EmberWilds;

/// <summary>
/// Shows over the bag what comes out of boxes. The cards disappear by themselves, so that the player can open
/// the next box at once.
/// </summary>
public sealed class BoxFinds : Component
{
    private const float SecondsOnShow = 2.6f,
        ScaleOfMany = 0.62f;

    /// <summary>The layer with the cards of the found things.</summary>
    public SceneObject found;

    /// <summary>The template of a card.</summary>
    public SceneObject foundThing;

    /// <summary>
    /// The things from the boxes that were opened in this frame. The things from ten boxes are shown together.
    /// </summary>
    private readonly List<CollectObj> _fresh = [];
    private float _secondsLeft;

    private DrawnCards Cards => field ??= new(found, doneKey: null, foundThing);

    /// <summary>Shows an item that a box has given.</summary>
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
