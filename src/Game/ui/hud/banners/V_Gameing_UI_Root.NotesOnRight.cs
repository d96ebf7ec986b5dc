namespace EmberWilds;

// Where these notes stand, and when they let him see the hero
public partial class V_Gameing_UI_Root
{
    public Flow notesOnRight;
    private Placement? _notesBelowKeys;

    /// <summary>While the keys above are away the notes go up: the face of the hero who speaks would cover them.</summary>
    private void PlaceNotes(bool areKeysShown)
    {
        const float BelowFilmBar = 56;
        _notesBelowKeys ??= notesOnRight.Place!;
        var place = areKeysShown ? _notesBelowKeys : _notesBelowKeys with { Top = BelowFilmBar };
        if (notesOnRight.Place == place)
            return;
        notesOnRight.Object.Get<Fades>().FadeToNewPlace();
        notesOnRight.Place = place;
        notesOnRight.Arrange();
    }

    /// <summary>At the edge of a map the camera doesn't follow the hero: he is seen through the notes.</summary>
    private void ClearViewOfHero()
    {
        const float Faint = 0.25f,
            FadeSeconds = 0.1f,
            HeroHeight = 92,
            HalfHero = 24,
            NoteWidth = 258,
            NotesHeight = 120;
        if (Registry.Hero is not { } hero)
            return;
        var feet = World.Interface.FromPixel(World.Camera.ToScreen(hero.getFootPos()));
        var corner = World.Interface.FromPixel(new(World.Camera.Screen.X, 0));
        float top = corner.Y - (notesOnRight.Place!.Top ?? 0);
        bool isBehind =
            feet.X + HalfHero > corner.X - NoteWidth
            && feet.Y < top
            && feet.Y + HeroHeight > top - NotesHeight;
        float wanted = isBehind ? Faint : 1;
        notesOnRight.Alpha =
            wanted + (notesOnRight.Alpha - wanted) * MathF.Exp(-Clock.RealDelta / FadeSeconds);
    }
}
