namespace EmberWilds;

public partial class SortLiveUtil
{
    /// <summary>The strips behind buildings (<see cref="V_BuildBackSort"/>) in which the object stands now.</summary>
    public List<SceneObject> inBuildBackArr = [];

    public void addNewBack(SceneObject back)
    {
        if (!inBuildBackArr.Contains(back))
            inBuildBackArr.Add(back);
    }

    public void removeOneBack(SceneObject back) => inBuildBackArr.Remove(back);

    public bool isInBackNow() => inBuildBackArr.Count > 0;

    /// <summary>
    /// Whether the building of the zone <paramref name="back"/> decides the object's order: <see cref="BehindThis"/>,
    /// <see cref="BehindAnother"/> or <see cref="NotInZone"/>.
    /// </summary>
    public int isMinBack(SceneObject back)
    {
        if (!inBuildBackArr.Contains(back))
            return NotInZone;
        SceneObject lowest = inBuildBackArr[0];
        foreach (var zone in inBuildBackArr)
        {
            if (OrderOf(zone) < OrderOf(lowest))
                lowest = zone;
        }
        return lowest == back ? BehindThis : BehindAnother;
    }

    private static int OrderOf(SceneObject zone) =>
        (zone.FindInParents<Drawable>() ?? zone.Parent?.Child("img")?.Find<Drawable>())?.Order ?? int.MaxValue;
}
