using System.Globalization;
using Myapi;
using Platform;

namespace duzero.sdk;

// Reports purchases to analytics and attribution.
public sealed partial class InappHelper
{
    const int MinAttributionPercent = 50;

    void Report(StoreOrder order, StoreProduct product, SDKManager manager)
    {
        // The store keeps a part of the price.
        var percent = Prefs.GetInt(PrefKeys.ReportedPurchasePercent, AppConfig.PerValuePostIAP);
        var value = (float)product.Amount * percent / 100f;
        FIRhelper.logEvent("IAP_suc_purchase", new()
        {
            ["product_id"] = product.Id,
            ["quantity"] = 1,
            ["price"] = value,
            ["currency"] = product.Currency,
            ["value"] = value,
        });
        FIRhelper.logEvent("IAP_suc_" + ShortName(product.Id));
        var attribution = AppsFlyerHelperScript.Instance;
        if (attribution?.checkSameSource("fb") == true && manager.mediaCampain.StartsWith("iap_", StringComparison.Ordinal))
            FIRhelper.logEvent("IAP_suc_fb_" + ShortName(product.Id));
        if (percent >= MinAttributionPercent)
            AppsFlyerHelperScript.logPurchase(product.Id, value.ToString("F4", CultureInfo.InvariantCulture), product.Currency);
        LogEventApi.Instance().logInApp(product.Id, order.TransactionId, "", product.Currency, value, buyWhere);
        AdjustHelper.LogEvent(AdjustEventName.Inapp, new() { ["producId"] = product.Id });
    }
}
