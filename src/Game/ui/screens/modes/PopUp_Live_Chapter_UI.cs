/*
 * Sends both calls on the survival season window to NotBuilt.Yet, one through its generic form.
 */
namespace EmberWilds;

/// <summary>Survival season window.</summary>
public partial class PopUp_Live_Chapter_UI : Component
{
    public void updateShow() => NotBuilt.Yet();

    public static UIInfoData UIInfo() => NotBuilt.Yet<UIInfoData>();
}
