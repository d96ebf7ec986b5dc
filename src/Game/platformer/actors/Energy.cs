/*
 * Keeps a number of points, caps gains at max and stops losses at zero, and passes each new count
 * to an on-screen bar if there is one. CreateBar clones that bar from a template; until it has
 * run, bar is null and changes touch the numbers alone. Restore and Decrement also note the count
 * from before the change, so that a caller can work out how much was really gained or lost.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A pool of points, such as an actor's health, and the bar that shows it.</summary>
public sealed class Energy : Component
{
    public enum RefillType
    {
        Refill,
        LoseAll,
        SetToValue,
    }

    public sealed class RefillProperties
    {
        public RefillType refillType;
        public int setToValue;
    }

    /// <summary>A gain or loss with this tag counts for every pool, whatever its <see cref="energyTag"/> is.</summary>
    public const string AllTags = "ALL";

    public int current = 1,
        max = 1;
    public SceneObject? barTemplate;
    public RefillProperties refillOnActorRevive = new();

    /// <summary>Names the pool, so that gains and losses find it.</summary>
    public string energyTag = "";

    public int previous = 1;
    public EnergyBar? bar;

    public void Restore(int amount)
    {
        previous = current;
        current = Math.Min(max, current + amount);
        bar?.SetValue(current, willAnimateTransition: true);
    }

    public void Decrement(int amount)
    {
        // KorruActor.Damage subtracts current from previous after this call. With current 3 and
        // amount 5, current stops at 0 and the loss comes out as 3, not 5.
        previous = current;
        current = Math.Max(0, current - amount);
        bar?.SetValue(current, willAnimateTransition: true);
    }

    public void SetToMax() => SetValue(max);

    /// <summary>
    /// Leaves previous alone, so that still belongs to the last Restore or Decrement. The bar jumps
    /// to the new value without a transition.
    /// </summary>
    public void SetValue(int value)
    {
        current = Math.Min(max, value);
        bar?.SetValue(current, willAnimateTransition: false);
    }

    public void RefillOnRevive()
    {
        switch (refillOnActorRevive.refillType)
        {
            case RefillType.Refill:
                SetToMax();
                break;
            case RefillType.LoseAll:
                Decrement(max);
                break;
            case RefillType.SetToValue:
                SetValue(refillOnActorRevive.setToValue);
                break;
        }
    }

    public void CreateBar(bool willDestroyOnLoad)
    {
        // An actor without a template simply has no bar, which is why the other methods test bar
        // for null.
        if (barTemplate == null)
            return;
        var made = barTemplate.Clone();
        made.Name = barTemplate.Name;
        ParentHelper.Parent(made, ParentHelper.ParentObject.UI);
        bar = made.Get<EnergyBar>();
        bar.willDestroyWhenSceneChanges = willDestroyOnLoad;
        bar.SetMaxValue(max);
        bar.SetValue(current, willAnimateTransition: false);
    }
}
