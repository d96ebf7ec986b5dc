namespace EmberWilds.KorruEngine;

/// <summary>A bar that shows an <see cref="Energy"/>.</summary>
public class EnergyBar : Component
{
    public bool willDestroyWhenSceneChanges;

    public virtual void SetMax(int max) => NotBuilt.Yet();

    public virtual void SetValue(int value, bool animated) => NotBuilt.Yet();
}
