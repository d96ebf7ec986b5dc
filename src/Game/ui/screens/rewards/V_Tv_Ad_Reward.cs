/*
 * Passes the opening of the television's advert to NotBuilt.Yet.
 */
namespace EmberWilds;

/// <summary>The camp's television.</summary>
public partial class V_Tv_Ad_Reward : Component
{
    public void open_tv_ad() => NotBuilt.Yet();
}
