namespace EmberWilds;

/// <summary>
/// A row in the window of an event that the server sets up. The row tells its window of every claim and purchase.
/// </summary>
public interface IEventRow
{
    /// <summary>Sets what is called after every claim and purchase.</summary>
    void SetCallBack(Action action);
}

public abstract class EventRow : Component, IEventRow
{
    /// <summary>The colour of text that has no rarity's colour.</summary>
    protected static readonly Colour Plain = Colour.Parse("B9ADD0");

    /// <inheritdoc cref="SetCallBack"/>
    protected Action? callBack;

    public void SetCallBack(Action action) => callBack = action;
}
