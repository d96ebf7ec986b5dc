namespace EmberWilds;

/// <summary>The layer on which the cards of drawn items fall into place.</summary>
/// <param name="doneKey">
/// The button that appears when all cards have landed; null where the cards disappear without it.
/// </param>
/// <param name="template">The card that is copied for each drawn item, a <see cref="DrawnCell"/>.</param>
public sealed class DrawnCards(SceneObject layer, SceneObject? doneKey, SceneObject template)
{
    private const float FallSeconds = 0.3f,
        BetweenSeconds = 0.1f,
        FallHeight = 500,
        Tilt = 25;
    private const int Columns = 5;
    private static readonly Vector2 Pitch = new(150, 160);

    public List<SceneObject> resultObjList = [];

    /// <summary>Changes with each draw. Cards of an earlier draw that haven't fallen yet are then left out.</summary>
    private int _showing;

    public bool AreShown => layer.Active;

    /// <summary>Lets the back key dismiss the cards before it closes the window.</summary>
    public void CloseOnBack() => ClosesOnBack.Bind(layer, _ => Dismiss());

    public static Vector2 PlaceOf(int index, int count) =>
        count == 1 ? Vector2.Zero : Pitch * new Vector2(index % Columns - Columns / 2, 0.5f - index / Columns);

    public void Show(IReadOnlyList<CollectObj> items)
    {
        Dismiss();
        layer.Active = true;
        if (items.Count == 1)
        {
            Drop(items[0], Vector2.Zero);
            Later(FallSeconds, ShowDoneKey);
            return;
        }
        foreach (var (index, item) in items.Index())
            Later(index * BetweenSeconds, () => DropWithSound(item, PlaceOf(index, items.Count)));
        Later(items.Count * BetweenSeconds + FallSeconds, ShowDoneKey);
    }

    public void Dismiss()
    {
        _showing++;
        layer.Active = false; // before the cards are destroyed, since the layer fades out with them on it
        doneKey?.Active = false;
        resultObjList.ForEach(card => card.DestroyNow());
        resultObjList.Clear();
    }

    public SceneObject genOneItem(CollectObj item)
    {
        var card = template.Clone(layer);
        card.Get<DrawnCell>().init(item);
        return card;
    }

    private void ShowDoneKey() => doneKey?.Active = true;

    private void DropWithSound(CollectObj item, Vector2 place)
    {
        Audio_Util.Play(EventSounds.PickUpSound(item.Record.rarity));
        Drop(item, place);
    }

    private void Drop(CollectObj item, Vector2 place)
    {
        var card = genOneItem(item);
        resultObjList.Add(card);
        card.Get<Widget>().SetRestingPlace(place);
        card.LocalPosition = place + new Vector2(0, FallHeight);
        card.LocalAngle = resultObjList.Count % 2 == 0 ? Tilt : -Tilt;
        var tweens = layer.World.Tweens;
        tweens.Turn(card, toDegrees: 0, FallSeconds).Ease(Ease.Linear).InRealTime();
        tweens
            .MoveLocal(card, place, FallSeconds)
            .Ease(Ease.Linear)
            .InRealTime()
            .Then(card.Get<DrawnCell>().Land);
    }

    private void Later(float seconds, Action call)
    {
        int showing = _showing;
        layer.World.Delays.Plan(seconds, CallIfStillShown, realTime: true);

        void CallIfStillShown()
        {
            if (showing == _showing && layer.Exists)
                call();
        }
    }
}
