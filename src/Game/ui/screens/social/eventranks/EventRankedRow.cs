using System.Globalization;

namespace EmberWilds;

/// <summary>The row of a player in the ranking of an event.</summary>
public abstract class EventRankedRow : RankedRow
{
    protected static readonly Colour Yellow = Colour.FromBytes(255, 231, 41);

    /// <summary>The player's zone, which is written behind the name in the row and on the player's card.</summary>
    protected string zone = "";

    protected override bool IsCardOnTop => true;
    protected override string NameOnCard => playerName + zone;

    /// <param name="place">The player's place, from 1.</param>
    /// <param name="numberWithoutMedal">The number that a row without a medal shows.</param>
    protected void Draw(int place, int numberWithoutMedal)
    {
        DrawPlace(place, numberWithoutMedal);
        DrawName(Nobody, name => name + zone);
        OfferLike(place);
    }

    protected static string Filled(string text, int value) =>
        LangUtil.getStr(text, value.ToString(CultureInfo.InvariantCulture));
}
