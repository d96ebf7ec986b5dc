/*
 * Holds the event windows of the main screen, and gives three of them a second name by ref, so
 * that reading or assigning through either name reaches the same field.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public V_Day_7_Sys v_Day_7_Sys;

    /// <summary>The window of the event for new servers.</summary>
    public ref V_Day_7_Sys NewServerWindow => ref v_Day_7_Sys;

    public V_Two_Day_Sys v_Two_Day_Sys;

    public ref V_Two_Day_Sys ThemeDaysWindow => ref v_Two_Day_Sys;

    public V_Activity_Holiday_UI v_Activity_Holiday_UI;

    public ref V_Activity_Holiday_UI HolidayWindow => ref v_Activity_Holiday_UI;

    public V_Activity_AutoSell_UI v_Activity_AutoSell_UI;
    public SceneObject passBtnNewIcon;

    public void MarkPassButton() => passBtnNewIcon.Active = true;
}
