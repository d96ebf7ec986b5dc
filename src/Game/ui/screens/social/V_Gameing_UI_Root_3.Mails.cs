/*
 * Declares the call that opens the mails; its body only calls NotBuilt.Yet.
 */
namespace EmberWilds;

// Mails
public partial class V_Gameing_UI_Root_3
{
    public void openMailReady() => NotBuilt.Yet();
}
