namespace EmberWilds;

/// <summary>A row in the window of a server's event. Its window hears of every claim and purchase.</summary>
public interface IEventRow
{
    /// <summary>Hears of every claim and purchase.</summary>
    void SetCallBack(Action action);
}

public abstract class EventRow : Component, IEventRow
{
    /// <summary>Of words that aren't coloured by a rarity.</summary>
    protected static readonly Colour Plain = Colour.Parse("B9ADD0");

    /// <inheritdoc cref="SetCallBack"/>
    protected Action? callBack;

    public void SetCallBack(Action action) => callBack = action;
}
