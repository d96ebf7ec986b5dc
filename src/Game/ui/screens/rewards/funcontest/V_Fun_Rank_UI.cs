namespace EmberWilds;

/// <summary>Fun rank window.</summary>
public partial class V_Fun_Rank_UI : Component
{
    public void checkShowBtn() => NotBuilt.Yet();
}
