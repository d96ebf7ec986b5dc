namespace EmberWilds;

/// <summary>What comes out of boxes falls over the bag, and goes by itself, so that the next box needn't wait for it.</summary>
public sealed class BoxFinds : Component
{
    private const float SecondsOnShow = 2.6f,
        ScaleOfMany = 0.62f;

    /// <summary>The layer of the cards.</summary>
    public SceneObject found;

    /// <summary>The template of a card.</summary>
    public SceneObject foundThing;

    /// <summary>Out of the boxes that were opened in this frame: ten at once are shown together.</summary>
    private readonly List<CollectObj> _fresh = [];
    private float _secondsLeft;

    private DrawnCards Cards => field ??= new(found, doneKey: null, foundThing);

    /// <summary>A box has given this thing.</summary>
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
