namespace EmberWilds;

// What the window of each event brings along
public abstract partial class ShopEventWindow
{
    protected abstract ShopEvent Event { get; }
    protected abstract SceneObject Main { get; }
    protected abstract OpenWindows.ActionFuncDele Closer { get; }

    /// <summary>What a tap on each tab does, from 0. It gets the tab, or null when code turns to the page.</summary>
    protected abstract Action<SceneObject?>[] Pages { get; }
    protected abstract LoginGiftRow GiftOfDay { get; }
    protected abstract IEnumerable<ExchangeRow> Offers { get; }

    /// <summary>The <see cref="EventDot"/> of each tab that has one.</summary>
    protected abstract int[] DotKinds { get; }
    protected abstract string TimeText { get; }

    /// <summary>A <see cref="HelpTopic"/>.</summary>
    protected abstract int Help { get; }

    /// <summary>Asks the server what runs now.</summary>
    protected abstract void AskForEvent();
    protected abstract void UploadScore();

    /// <summary>A purchase has changed what the rows of paid gifts show.</summary>
    protected abstract void RenewPaidRows();

    /// <summary>Counts the event's money.</summary>
    protected abstract void ShowMoney(int tab);

    /// <summary>Something happens in the window that has to end first.</summary>
    protected virtual bool IsBusy => false;
}
