namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float ErrorInWorld = -56;

    /// <summary>The Y of the red error line while the hero runs downwards.</summary>
    private const float ErrorUnderRunner = -112;

    /// <summary>The place of the red line in a fight, between what the hero says and the weapons.</summary>
    private static readonly Vector2 ErrorInFight = new(0, -205);

    private void PlaceError(bool isNew = false)
    {
        var line = ErrorText.Object.Parent!;
        if (_isWarning && IsAsideForWindow)
        {
            Put(line, WarningUnderWindow);
            return;
        }
        bool staysAtEdge = !isNew && line.LocalPosition.Y == ErrorInFight.Y;
        bool isEdgeFree =
            !IsAsideForWindow && !isPlayingStory && !fallenBg.Object.Active && !HidesHero(ErrorInFight.Y);
        if ((IsFoeInReach || staysAtEdge) && isEdgeFree)
        {
            Put(line, ErrorInFight with { X = Aside(line, errTxtBg, isNew: !staysAtEdge) });
            return;
        }
        bool isInWorld = line.LocalPosition.Y is ErrorInWorld or ErrorUnderRunner,
            isAnew = isNew || IsAsideForWindow || isPlayingStory || !isInWorld;
        float place = isAnew ? ErrorInWorld : line.LocalPosition.Y;
        float other = place == ErrorInWorld ? ErrorUnderRunner : ErrorInWorld;
        bool moves = !IsAsideForWindow && !isPlayingStory && HidesHero(place) && !HidesHero(other);
        Put(line, new(Aside(line, errTxtBg, isAnew), moves ? other : place));
    }
}
