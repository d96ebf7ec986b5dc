namespace EmberWilds;

// Where the player is and how far they have come
public partial class PlayerObj
{
    public void setCurAreaType(Player_in_area_type type) => cur_area_type = type;
    public Player_in_area_type getCurAreaType() => cur_area_type;
    public void setCurAreaId(Player_in_area_id id, bool isSaveNow) => NotBuilt.Yet();
    public Player_in_area_id getCurAreaId() => cur_area_id;
    public void setCurAreaSavePointId(int id, bool isSaveNow) => NotBuilt.Yet();
    public int getCurAreaSavePointId() => cur_area_save_point_id;
    public void setCurMapId(int id, bool isSaveNow) => NotBuilt.Yet();
    public int getCurMapId() => cur_map_id;
    public void setCurDifficult(int number, bool isSaveNow) => NotBuilt.Yet();
    public int getCurDifficult() => curDifficult;
    public int getCurDifficultProcessId() => cur_difficult_process_id;
    public int getCurDeepHole1000ProcessId() => cur_deep_hole_1000_process_id;
    public int getCurDeepHole1000ProcessId2() => cur_deep_hole_1000_process_id_2;

    public void setChapterProcessId(int id) => NotBuilt.Yet();
    public void setCurDifficultProcessId(int id, bool isAlert) => NotBuilt.Yet();

    /// <summary>Chapters reached on a difficulty; 0 asks for the highest difficulty.</summary>
    public int getChapterProcessId(int difficult) => NotBuilt.Yet<int>();
    public void setCurDeepHole1000ProcessId(int addNum) => NotBuilt.Yet();
    public void setCurDeepHole1000ProcessId2(int addNum) => NotBuilt.Yet();
    public void updateCurAreaBaseSet(int type) => NotBuilt.Yet();
}
