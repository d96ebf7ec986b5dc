namespace EmberWilds;

/// <summary>Talk points.</summary>
public partial class M_Can_Talk : Component
{
    /// <summary>The facility that is used or repaired here.</summary>
    public System_Name_All systemName;

    public void startTalk() => NotBuilt.Yet();

    public void reset() => NotBuilt.Yet();

    /// <summary>The figure that runs the facility once its story is told.</summary>
    public SceneObject? sysTarObj;
}
