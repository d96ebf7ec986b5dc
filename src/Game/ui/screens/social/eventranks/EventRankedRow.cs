using System.Globalization;

namespace EmberWilds;

/// <summary>A player in the ranking of an event, or of a window that has other things to show, too.</summary>
public abstract class EventRankedRow : RankedRow
{
    protected static readonly Colour Yellow = Colour.FromBytes(255, 231, 41);

    /// <summary>Stands behind the name, here and on the card.</summary>
    protected string zone = "";

    protected override bool IsCardOnTop => true;
    protected override string NameOnCard => playerName + zone;

    /// <param name="place">From 1; decides on medal and like.</param>
    /// <param name="numberWithoutMedal">What a row without a medal shows.</param>
    protected void Draw(int place, int numberWithoutMedal)
    {
        DrawPlace(place, numberWithoutMedal);
        DrawName(Nobody, name => name + zone);
        OfferLike(place);
    }

    /// <summary>The text with the value in the place of its "{0}".</summary>
    protected static string Filled(string text, int value) =>
        LangUtil.getStr(text, value.ToString(CultureInfo.InvariantCulture));
}
