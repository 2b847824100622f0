Pod::Spec.new do |s|
  s.name           = 'SheetCloser'
  s.version        = '1.0.0'
  s.summary        = 'Closes what stands above the app'
  s.author         = 'Velmor'
  s.homepage       = 'https://velmor.app'
  s.license        = { type: 'Proprietary' }
  s.platforms      = { ios: '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = {
    'DEFINES_MODULE' => 'YES',
    'SWIFT_COMPILATION_MODE' => 'wholemodule'
  }
end
