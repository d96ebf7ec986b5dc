/*
 * Lowers the notes on the right below the keys while these are shown, and otherwise moves them to
 * a fixed height, fading only when the place really changes.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Flow notesOnRight;
    private Placement? _notesBelowKeys;

    private void PlaceNotes(bool areKeysShown)
    {
        const float BelowFilmBar = 56;
        // Remembered before the first move, since the place is overwritten below.
        _notesBelowKeys ??= notesOnRight.Place!;
        var place = areKeysShown ? _notesBelowKeys : _notesBelowKeys with { Top = BelowFilmBar };
        if (notesOnRight.Place == place)
            return;
        notesOnRight.Object.Get<Fades>().FadeToNewPlace();
        notesOnRight.Place = place;
        notesOnRight.Arrange();
    }
}
