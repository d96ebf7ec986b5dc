/*
 * Shows pairs of values, now and then, in a fixed set of rows. The static Show deals the changes
 * out in order and hides the rows left over; changes beyond the last row are not shown.
 */
namespace EmberWilds;

public readonly record struct ValueChange(string Name, string Now, string? Then);

/// <summary>A line that shows how a value of an item would grow.</summary>
public sealed class ChangeRow : Component
{
    public Label word,
        now,
        then;

    public static void Show(ChangeRow[] rows, IReadOnlyList<ValueChange> changes)
    {
        for (int i = 0; i < rows.Length; i++)
        {
            if (i < changes.Count)
                rows[i].Show(changes[i]);
            else
                rows[i].Object.Active = false;
        }
    }

    public void Show(ValueChange change)
    {
        Object.Active = true;
        word.Text = change.Name;
        now.Text = change.Now;
        then.Text = change.Then ?? "";
        // Null means that there is no growth to show, so the parent of the label goes too.
        then.Object.Parent!.Active = change.Then != null;
    }
}
