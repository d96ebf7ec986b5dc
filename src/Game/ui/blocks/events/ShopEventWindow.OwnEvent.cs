namespace EmberWilds;

public abstract partial class ShopEventWindow
{
    protected abstract ShopEvent Event { get; }
    protected abstract SceneObject Main { get; }
    protected abstract OpenWindows.ActionFuncDele Closer { get; }

    /// <summary>
    /// The methods that show the tabs' pages. They get the tab that was tapped, or null when code turns to the page.
    /// </summary>
    protected abstract Action<SceneObject?>[] Pages { get; }
    protected abstract LoginGiftRow GiftOfDay { get; }
    protected abstract IEnumerable<ExchangeRow> Offers { get; }

    /// <summary>The <see cref="EventDot"/> of each tab that has a dot.</summary>
    protected abstract int[] DotKinds { get; }
    protected abstract string TimeText { get; }

    /// <summary>The <see cref="HelpTopic"/> that the help button opens.</summary>
    protected abstract int Help { get; }

    protected abstract void AskForEvent();
    protected abstract void UploadScore();

    protected abstract void RenewPaidRows();

    protected abstract void ShowMoney(int tab);

    /// <summary>True while something happens in the window that has to end before it may close.</summary>
    protected virtual bool IsBusy => false;
}
