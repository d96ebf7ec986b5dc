namespace EmberWilds;

/// <summary>A row of an item's card: a value, and how it compares with the worn piece.</summary>
public sealed class ItemCardStat : Component
{
    public Image icon;
    public Label title,
        amount,
        basis,
        more,
        less;
    public SceneObject comparison,
        better,
        worse;

    /// <param name="isCompared">Whether any row of the card shows a difference.</param>
    public void Show(StatLine line, bool isCompared)
    {
        (icon.Art, title.Text, amount.Text) = (line.Icon, line.Name, line.Value);
        basis.Text = line.Basis == "" ? "" : LangUtil.getStr("基础{0}", line.Basis);
        comparison.Active = isCompared;
        better.Active = line.IsBetter;
        worse.Active = !line.IsBetter && line.Difference.Length > 0;
        (line.IsBetter ? more : less).Text = line.Difference;
    }
}
